import { useEffect, useRef, useState } from 'react';
import { selectGiftBoxAnalyticsEvent, selectGiftMessageAnalyticsEvent } from '@/analytics/events/bag';
import type { CartItem } from '@/commerce/records/cart';
import { logError } from '@/foundation/errors/logError';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { useLatest } from '@/platform/utils/useLatest';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { fetchCart } from '@/state/cart/fetchCart';
import { addGift } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { EMPTY_MESSAGE, MESSAGE_FIELDS, type MessageField } from './giftMessage';
import { useGiftErrors } from './useGiftErrors';

/** Writes a line's gift box and gift message to the basket. */
export function useGiftChoices(item: CartItem) {
  const { dispatch, getState } = useAppStore();
  const { recordError, clearErrors } = useGiftErrors(item.itemId);
  const [isMessageOpen, setIsMessageOpen] = useState(() => MESSAGE_FIELDS.some(({ name }) => item[name]));
  const wantsMessage = useLatest(isMessageOpen);

  const opening = useRef<DynatraceAction>(undefined);
  useEffect(() => {
    if (isMessageOpen) opening.current?.leaveAction();
  }, [isMessageOpen]);

  async function toggleGiftBox() {
    const hasGiftBox = !item.c_hasGiftBox;
    try {
      await addGift(dispatch, item.itemId, { gift: hasGiftBox || isMessageOpen, c_hasGiftBox: hasGiftBox });
      if (hasGiftBox) selectGiftBoxAnalyticsEvent(item, getCustomerId(getState()));
    } catch (error) {
      const bag = await fetchCart(dispatch).catch(logError);
      const line = bag?.items.find(({ itemId }) => itemId === item.itemId);
      if (Boolean(line?.c_hasGiftBox) !== hasGiftBox) reportFailure(error);
    }
  }

  function openMessage() {
    opening.current = Dynatrace.enterManualAction(string(keys.dtCustomActions.addGiftMessage));
    setIsMessageOpen(true);
  }

  async function removeMessage() {
    setIsMessageOpen(false);
    clearErrors();
    try {
      await addGift(dispatch, item.itemId, (line) => ({
        gift: Boolean(line.c_hasGiftBox),
        ...EMPTY_MESSAGE,
      }));
    } catch (error) {
      logError(error);
      // The message is still on the line, and would be printed.
      setIsMessageOpen(true);
    }
  }

  async function saveField(field: MessageField, text: string) {
    let isNew = false;
    await addGift(dispatch, item.itemId, (line) => {
      isNew = wantsMessage.current && text !== (line[field] ?? '');
      return isNew ? { gift: true, [field]: text } : undefined;
    });
    if (isNew && text) selectGiftMessageAnalyticsEvent(item, getCustomerId(getState()));
  }

  return {
    isMessageOpen,
    toggleGiftBox,
    toggleMessage: isMessageOpen ? removeMessage : openMessage,
    saveField,
    recordError,
  };
}
