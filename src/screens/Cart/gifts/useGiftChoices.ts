import { useEffect, useRef, useState } from 'react';
import { selectGiftBoxAnalyticsEvent, selectGiftMessageAnalyticsEvent } from '@/analytics/events/bag';
import type { CartItem } from '@/commerce/records/cart';
import type { CartItemChanges } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { createQueue } from '@/platform/utils/createQueue';
import { useLatest } from '@/platform/utils/useLatest';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { addGift } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getCartItems } from '@/state/selectors/cart';
import { EMPTY_MESSAGE, MESSAGE_FIELDS, type MessageField } from './giftMessage';
import { useGiftErrors } from './useGiftErrors';

/** Writes a line's gift box and gift message to the basket. */
export function useGiftChoices(item: CartItem, onChangeGiftBox: (isChanging: boolean) => void) {
  const { dispatch, getState } = useAppStore();
  const { recordError, clearErrors } = useGiftErrors(item.itemId);
  const [isMessageOpen, setIsMessageOpen] = useState(() => MESSAGE_FIELDS.some(({ name }) => item[name]));
  // Leaving a field by pressing a checkbox makes two changes, which must arrive in that order.
  const [enqueue] = useState(createQueue);
  const wantsMessage = useLatest(isMessageOpen);

  const opening = useRef<DynatraceAction>(undefined);
  useEffect(() => {
    if (isMessageOpen) opening.current?.leaveAction();
  }, [isMessageOpen]);

  /** Runs the change in its turn, with the line as it is by then, unless the line has left the bag. */
  const change = (write: (line: CartItem) => Promise<unknown>) =>
    enqueue(async () => {
      const line = getCartItems(getState()).find(({ itemId }) => itemId === item.itemId);
      if (line) await write(line);
    });

  const send = ({ itemId, productId, quantity }: CartItem, fields: CartItemChanges) =>
    addGift(dispatch, itemId, { product_id: productId, quantity, ...fields });

  async function toggleGiftBox() {
    const hasGiftBox = !item.c_hasGiftBox;
    onChangeGiftBox(true);
    try {
      await change(async (line) => {
        const cart = await send(line, { gift: hasGiftBox || isMessageOpen, c_hasGiftBox: hasGiftBox });
        await calculateBasket(dispatch, cart.id);
        if (hasGiftBox) selectGiftBoxAnalyticsEvent(line, getCustomerId(getState()));
      });
    } catch {
      await fetchCart(dispatch).catch(logError);
    } finally {
      onChangeGiftBox(false);
    }
  }

  function openMessage() {
    opening.current = Dynatrace.enterManualAction('Bag Add Gift Message');
    setIsMessageOpen(true);
  }

  async function removeMessage() {
    setIsMessageOpen(false);
    clearErrors();
    try {
      await change((line) => send(line, { gift: Boolean(line.c_hasGiftBox), ...EMPTY_MESSAGE }));
    } catch (error) {
      logError(error);
      // The message is still on the line, and would be printed.
      setIsMessageOpen(true);
    }
  }

  const saveField = (field: MessageField, text: string) =>
    change(async (line) => {
      if (!wantsMessage.current || text === (line[field] ?? '')) return;
      await send(line, { gift: true, [field]: text });
      if (text) selectGiftMessageAnalyticsEvent(line, getCustomerId(getState()));
    });

  return {
    isMessageOpen,
    toggleGiftBox,
    toggleMessage: isMessageOpen ? removeMessage : openMessage,
    saveField,
    recordError,
  };
}
