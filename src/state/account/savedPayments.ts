import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { PaymentInstrumentRequest, SavedPaymentMethod } from '@/commerce/records/payment';
import type { CardFormValues } from '@/foundation/validation/cardRules';
import { createSessionQueue } from '@/framework/session/createSessionQueue';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { accountActions } from './accountActions';
import { changeThenRead } from './changeThenRead';

/** A slow answer from before a change must not replace the one from after it. */
const inTurn = createSessionQueue();

const readCards = (dispatch: Dispatch): Promise<SavedPaymentMethod[]> =>
  asyncAction(commerceDataSource.fetchSavedPayments(), accountActions.fetchSavedPayments, dispatch);

export async function fetchSavedPayments(dispatch: Dispatch): Promise<void> {
  await withPlainFailure(() => inTurn(() => readCards(dispatch)));
}

function changeSavedPayments(
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: () => Promise<unknown>,
  isMade: (cards: SavedPaymentMethod[]) => boolean,
): Promise<void> {
  const changing = inTurn(() => changeThenRead(change(), () => readCards(dispatch), isMade));
  return withPlainFailure(() => asyncAction(changing, types, dispatch));
}

/** Whether a saved card is the typed one, as far as the backend still shows it. */
const isTyped =
  ({ cardNumber, name, expMonth, expYear }: CardFormValues) =>
  ({ paymentCard }: SavedPaymentMethod) =>
    paymentCard?.numberLastDigits === cardNumber.replace(/\D/g, '').slice(-4) &&
    paymentCard.holder === name.trim() &&
    paymentCard.expirationMonth === Number(expMonth) &&
    paymentCard.expirationYear === Number(`20${expYear}`);

/**
 * Saves a typed card, whose encrypted request the caller has. The backend takes a card as often as it is sent, and an
 * earlier attempt may have lost only its answer: so one that is saved already stays as it is.
 */
export function addSavedPayment(
  dispatch: Dispatch,
  card: CardFormValues,
  request: PaymentInstrumentRequest,
): Promise<void> {
  const isSaved = (cards: SavedPaymentMethod[]) => cards.some(isTyped(card));
  return changeSavedPayments(
    dispatch,
    accountActions.addSavedPayment,
    async () => isSaved(await readCards(dispatch)) || commerceDataSource.addSavedPayment(request),
    isSaved,
  );
}

export function deleteSavedPayment(dispatch: Dispatch, instrumentId: string): Promise<void> {
  return changeSavedPayments(
    dispatch,
    accountActions.deleteSavedPayment,
    async () => required(await commerceDataSource.deleteSavedPayment(instrumentId), 'Unable to delete card'),
    (cards) => cards.every(({ id }) => id !== instrumentId),
  );
}

export function setDefaultPaymentCard(dispatch: Dispatch, instrumentId: string): Promise<void> {
  return changeSavedPayments(
    dispatch,
    accountActions.makeDefaultPayment,
    () => commerceDataSource.setDefaultPaymentInstrument(instrumentId),
    (cards) => cards.some(({ id, defaultPaymentCard }) => defaultPaymentCard && id === instrumentId),
  );
}
