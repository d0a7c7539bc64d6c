import { omitBy } from 'es-toolkit/object/omitBy';
import { useCallback, useState } from 'react';
import { selectGiftBoxAnalyticsEvent, selectGiftMessageAnalyticsEvent } from '@/analytics/events/bag';
import type { CartItem } from '@/commerce/records/cart';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { isEmpty } from '@/platform/utils/isEmpty';
import { useLatest } from '@/platform/utils/useLatest';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { editText } from '@/state/cart/giftTexts';
import { addGift } from '@/state/cart/updateCartItem';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getEditedText } from '@/state/selectors/cart';
import { EMPTY_MESSAGE, findMessageError, type GiftMessageValues, MESSAGE_FIELDS } from './giftMessage';

/** A line's gift box and gift message, as the basket has them. Only what is being typed is kept here. */
export function useGiftChoices(item: CartItem) {
  const { dispatch, getState } = useAppStore();
  const { itemId } = item;
  const [typed, setTyped] = useState<Partial<GiftMessageValues>>({});
  const [saveFailure, setSaveFailure] = useState<string>();
  // A boxed line is a gift already, so without a text only this tells that the shopper wants to write one.
  const [isOpened, setOpened] = useState(false);
  const hasMessage = (line: CartItem) =>
    MESSAGE_FIELDS.some(({ name }) => line[name]) || Boolean(line.gift && (isOpened || !line.c_hasGiftBox));
  const isMessageOpen = hasMessage(item);

  async function toggleGiftBox() {
    const hasGiftBox = !item.c_hasGiftBox;
    await addGift(dispatch, itemId, (line) => ({
      gift: hasGiftBox || hasMessage(line),
      c_hasGiftBox: hasGiftBox,
    }));
    if (hasGiftBox) selectGiftBoxAnalyticsEvent(item, getCustomerId(getState()));
  }

  /** The line comes with a gift receipt from now on, whether or not a message follows. */
  async function openMessage() {
    const opening = Dynatrace.enterManualAction(string(keys.dtCustomActions.addGiftMessage));
    await addGift(dispatch, itemId, ({ gift }) => (gift ? undefined : { gift: true }));
    setOpened(true);
    opening.leaveAction();
  }

  async function removeMessage() {
    setTyped({});
    await addGift(dispatch, itemId, (line) => ({ gift: Boolean(line.c_hasGiftBox), ...EMPTY_MESSAGE }));
    setOpened(false);
  }

  async function saveTyped() {
    const texts = omitBy(typed, (text) => Boolean(findMessageError(text)));
    if (isEmpty(texts)) return;
    const isOn = (line: CartItem) => (text: string | undefined, field: keyof GiftMessageValues) =>
      text === (line[field] ?? '');
    try {
      let news = {};
      await addGift(dispatch, itemId, (line) => {
        news = omitBy(texts, isOn(line));
        return isEmpty(news) ? undefined : { gift: true, ...news };
      });
      setTyped((latest) => omitBy(latest, (text, field) => text === texts[field]));
      if (Object.values(news).some(Boolean)) selectGiftMessageAnalyticsEvent(item, getCustomerId(getState()));
    } catch (error) {
      // The shopper may have gone on to the checkout.
      reportFailure(error);
      setSaveFailure(explainFailure(error));
    }
  }

  const editedText = useAppSelector((state) => {
    const id = getEditedText(state);
    return id?.startsWith(itemId) ? id : undefined;
  });
  const latestSave = useLatest(saveTyped);

  return {
    isMessageOpen,
    isTyping: Boolean(editedText),
    saveTyped: useCallback(() => void latestSave.current(), [latestSave]),
    toggleGiftBox,
    toggleMessage: isMessageOpen ? removeMessage : openMessage,
    fields: MESSAGE_FIELDS.map(({ name, title }) => {
      const id = `${itemId} ${name}`;
      const isEdited = id === editedText;
      const onFocus = () => editText(dispatch, id);
      return {
        id,
        fieldTitle: string(title),
        text: typed[name] ?? item[name] ?? '',
        error: findMessageError(typed[name]) ?? (name in typed ? saveFailure : undefined),
        isEdited,
        onInputChange(text: string) {
          onFocus();
          setTyped({ ...typed, [name]: text });
          setSaveFailure(undefined);
        },
        onFocus,
        onBlur: () => void (isEdited && editText(dispatch, undefined)),
      };
    }),
  };
}
