/*
 * Joins what the basket has for a line with what was typed since, and returns the checkbox states,
 * the message fields and the actions on them. Typed texts live in the store, not in the hook, and
 * take precedence over the line's values until they are dropped. Box and receipt changes go
 * through addGift at once, while texts are only kept on typing and are sent by saveTyped.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { useCallback, useState } from 'react';
import { selectGiftBoxAnalyticsEvent } from '@/analytics/events/bag';
import { EMPTY_MESSAGE, MESSAGE_FIELDS } from '@/commerce/cart/giftMessage';
import type { CartItem } from '@/commerce/records/cart';
import { keys, string } from '@/foundation/i18n/i18n';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { editText, keepTyped, saveMessages, textId, typedFor } from '@/state/cart/giftTexts';
import { addGift } from '@/state/cart/updateCartItem';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getEditedText } from '@/state/selectors/cart';
import { findMessageError } from './findMessageError';

/** A line's gift box and gift message, as the basket has them, with what was typed since. */
export function useGiftChoices(item: CartItem) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const { itemId } = item;
  const { texts, errors, failure } = useAppSelector((state) => typedFor(state, item));
  // A boxed line is a gift already, so without a text only this tells that the shopper wants to write one.
  const [isOpened, setOpened] = useState(false);
  // Any typed or stored text opens the message. Without one, a gift line with no box counts as
  // having a message, while a boxed line does so only after the shopper has opened it.
  const hasMessage = (line: CartItem) =>
    MESSAGE_FIELDS.some(({ name }) => texts[name] || line[name]) ||
    Boolean(line.gift && (isOpened || !line.c_hasGiftBox));
  const isMessageOpen = hasMessage(item);

  async function toggleGiftBox() {
    const hasGiftBox = !item.c_hasGiftBox;
    // The values are worked out from the line that addGift hands in, so a message written
    // elsewhere still keeps gift true when the box is taken off.
    await addGift(dispatch, itemId, (line) => ({
      gift: hasGiftBox || hasMessage(line),
      c_hasGiftBox: hasGiftBox,
    }));
    // Reported only when a box is added, and only after addGift has resolved.
    if (hasGiftBox) selectGiftBoxAnalyticsEvent(item, getCustomerId(getState()));
  }

  /** The line comes with a gift receipt from now on, whether or not a message follows. */
  async function openMessage() {
    const opening = Dynatrace.enterManualAction(string(keys.dtCustomActions.addGiftMessage));
    // A line that is a gift already yields undefined, as there is nothing to change on it.
    await addGift(dispatch, itemId, ({ gift }) => (gift ? undefined : { gift: true }));
    setOpened(true);
    opening.leaveAction();
  }

  async function removeMessage() {
    // Typed texts go first; otherwise they would keep the message open and could still be saved
    // after the removal. If the removal fails, the fields show the stored texts again.
    keepTyped(dispatch, itemId, { texts: {}, errors: {} });
    // A boxed line stays a gift with empty texts; a line without a box gets gift false.
    await addGift(dispatch, itemId, (line) => ({ gift: Boolean(line.c_hasGiftBox), ...EMPTY_MESSAGE }));
    setOpened(false);
  }

  // Returns the id only when the edited field belongs to this line, so typing in another line does
  // not render this one again.
  const editedText = useAppSelector((state) => {
    const id = getEditedText(state);
    return id?.startsWith(itemId) ? id : undefined;
  });

  // An emptied field is kept as an empty string, and ?? lets it win over the stored text: a stored
  // Dear Ann does not come back while the field is cleared. The general failure is shown only at
  // fields with a typed text and no error of their own.
  return {
    isMessageOpen,
    isTyping: Boolean(editedText),
    saveTyped: useCallback(() => void saveMessages(store), [store]),
    toggleGiftBox,
    toggleMessage: isMessageOpen ? removeMessage : openMessage,
    fields: MESSAGE_FIELDS.map(({ name, title }) => {
      const id = textId(itemId, name);
      const isEdited = id === editedText;
      const onFocus = () => editText(dispatch, id);
      return {
        id,
        fieldTitle: string(title),
        text: texts[name] ?? item[name] ?? '',
        error: errors[name] ?? (name in texts ? failure : undefined),
        isEdited,
        // Marks the field as edited even when no focus event came first, then keeps all typed
        // texts of the line together and checks each again. After a greeting Hi, typing Bo as
        // sender keeps both.
        onInputChange(text: string) {
          onFocus();
          const typed = { ...texts, [name]: text };
          keepTyped(dispatch, itemId, {
            texts: typed,
            errors: mapValues(typed, (each) => findMessageError(each)),
          });
        },
        onFocus,
        // Clears the mark only if it is still on this field, so a late blur does not end the
        // typing in the next one.
        onBlur: () => void (isEdited && editText(dispatch, undefined)),
      };
    }),
  };
}
