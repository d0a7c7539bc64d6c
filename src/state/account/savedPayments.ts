import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { PaymentInstrumentRequest, SavedPaymentMethod } from '@/commerce/records/payment';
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

/** The card goes out encrypted, so only the caller can tell it among the saved ones. */
export function addSavedPayment(
  dispatch: Dispatch,
  payment: PaymentInstrumentRequest,
  isSameCard: (card: SavedPaymentMethod) => boolean,
): Promise<void> {
  return changeSavedPayments(
    dispatch,
    accountActions.addSavedPayment,
    () => commerceDataSource.addSavedPayment(payment),
    (cards) => cards.some(isSameCard),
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
