import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { PaymentInstrumentRequest, SavedPaymentMethod } from '@/commerce/records/payment';
import { createQueue } from '@/platform/utils/createQueue';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { accountActions } from './accountActions';
import { changeThenRead } from './changeThenRead';

/** A slow answer from before a change must not replace the one from after it. */
const inTurn = createQueue();

const readCards = (dispatch: Dispatch) =>
  asyncAction(
    inTurn(() => commerceDataSource.fetchSavedPayments()),
    accountActions.fetchSavedPayments,
    dispatch,
  );

export async function fetchSavedPayments(dispatch: Dispatch): Promise<void> {
  await withPlainFailure(() => readCards(dispatch));
}

function changeSavedPayments(
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: Promise<unknown>,
  isMade: (cards: SavedPaymentMethod[]) => boolean,
): Promise<void> {
  return withPlainFailure(() =>
    asyncAction(
      changeThenRead(change, () => readCards(dispatch), isMade),
      types,
      dispatch,
    ),
  );
}

/** The card goes out encrypted, so only the caller can tell it among the saved ones. */
export function addSavedPayment(
  dispatch: Dispatch,
  payment: PaymentInstrumentRequest,
  isSameCard: (card: SavedPaymentMethod) => boolean,
): Promise<void> {
  const change = commerceDataSource.addSavedPayment(payment);
  return changeSavedPayments(dispatch, accountActions.addSavedPayment, change, (cards) =>
    cards.some(isSameCard),
  );
}

export function deleteSavedPayment(dispatch: Dispatch, instrumentId: string): Promise<void> {
  const change = commerceDataSource
    .deleteSavedPayment(instrumentId)
    .then((isDeleted) => required(isDeleted, 'Unable to delete card'));
  return changeSavedPayments(dispatch, accountActions.deleteSavedPayment, change, (cards) =>
    cards.every(({ id }) => id !== instrumentId),
  );
}

export function setDefaultPaymentCard(dispatch: Dispatch, instrumentId: string): Promise<void> {
  const change = commerceDataSource.setDefaultPaymentInstrument(instrumentId);
  return changeSavedPayments(dispatch, accountActions.makeDefaultPayment, change, (cards) =>
    cards.some(({ id, defaultPaymentCard }) => defaultPaymentCard && id === instrumentId),
  );
}
