import { omitBy } from 'es-toolkit/object/omitBy';
import type { Dispatch } from 'redux';
import { selectGiftMessageAnalyticsEvent } from '@/analytics/events/bag';
import { type GiftMessageValues, MESSAGE_FIELDS } from '@/commerce/cart/giftMessage';
import type { CartItem } from '@/commerce/records/cart';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import type { AppStore } from '@/framework/app/types';
import { isEmpty } from '@/platform/utils/isEmpty';
import { valueAction } from '@/state/async/valueAction';
import { getCustomerId } from '@/state/selectors/account';
import { getCartItems } from '@/state/selectors/cart';
import type { AppState, TypedMessage } from '@/state/types';
import { cartActions } from './cartActions';
import { addGift } from './updateCartItem';

/** Sets the errors under the given names. Those under other names stay. */
const setCartErrorMessage = valueAction(cartActions.setError);

/** Names the text that the shopper is typing; without one, they have left it. */
export const editText = valueAction(cartActions.editText);

type Texts = Partial<GiftMessageValues>;

/** Names a text among those of the bag. */
export const textId = (itemId: string, field: keyof GiftMessageValues) => `${itemId} ${field}`;

/** Keeps what was typed for a line until the basket has it. Only an offensive text holds the checkout back. */
export function keepTyped(dispatch: Dispatch, itemId: string, typed: TypedMessage): void {
  const offence = string(keys.errors.offensiveLanguage);
  const errors = MESSAGE_FIELDS.map(({ name }) => [
    textId(itemId, name),
    typed.errors[name] === offence ? offence : '',
  ]);
  setCartErrorMessage(dispatch, Object.fromEntries(errors));
  dispatch({ type: cartActions.keepTyped, value: { [itemId]: isEmpty(typed.texts) ? undefined : typed } });
}

const NOTHING_TYPED: TypedMessage = { texts: {}, errors: {} };

export const typedFor = (state: AppState, { itemId }: CartItem) => state.cart.typed[itemId] ?? NOTHING_TYPED;

/** What will be missing from a gift message, and why. */
export function explainGap(state: AppState): string | undefined {
  for (const line of getCartItems(state))
    for (const { name, title } of MESSAGE_FIELDS) {
      const error = typedFor(state, line).errors[name];
      if (error) return `${string(title)}: ${error}`;
    }
  return undefined;
}

async function saveMessage({ dispatch, getState }: AppStore, line: CartItem): Promise<void> {
  const { itemId } = line;
  const typed = typedFor(getState(), line);
  const texts = omitBy(typed.texts, (_, field) => Boolean(typed.errors[field]));
  if (isEmpty(texts)) return;
  try {
    let news: Texts = {};
    const change = (latest: CartItem) => {
      news = omitBy(texts, (text, field) => text === (latest[field] ?? ''));
      return isEmpty(news) ? undefined : { gift: true, ...news };
    };
    const isRepeated = Boolean(typed.failure);
    await addGift(dispatch, itemId, change, { isRepeated });
    const isSaved = (text: string | undefined, field: keyof Texts) => text === texts[field];
    const latest = typedFor(getState(), line);
    keepTyped(dispatch, itemId, { texts: omitBy(latest.texts, isSaved), errors: latest.errors });
    if (Object.values(news).some(Boolean)) selectGiftMessageAnalyticsEvent(line, getCustomerId(getState()));
  } catch (error) {
    // The shopper may have gone on to the checkout.
    reportFailure(error);
    keepTyped(dispatch, itemId, { ...typedFor(getState(), line), failure: explainFailure(error) });
  }
}

/** Saves what was typed for the lines, but for what cannot be printed. What could not be saved stays typed. */
export async function saveMessages(store: AppStore): Promise<void> {
  await Promise.all(getCartItems(store.getState()).map((line) => saveMessage(store, line)));
}
