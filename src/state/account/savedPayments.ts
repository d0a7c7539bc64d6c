import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { accountActions } from './accountActions';
import { untilSignOut } from './memberSession';

export async function fetchSavedPayments(dispatch: Dispatch): Promise<void> {
  const read = commerceDataSource.fetchSavedPayments();
  await withPlainFailure(() => asyncAction(read, accountActions.fetchSavedPayments, untilSignOut(dispatch)));
}

/** One change can move the default card too, so all the cards are read again after each. */
function changeSavedPayments(
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: Promise<unknown>,
) {
  const report = untilSignOut(dispatch);
  return withPlainFailure(() =>
    asyncAction(
      change.then(() => fetchSavedPayments(report)),
      types,
      report,
    ),
  );
}

export function addSavedPayment(dispatch: Dispatch, payment: PaymentInstrumentRequest): Promise<void> {
  return changeSavedPayments(
    dispatch,
    accountActions.addSavedPayment,
    commerceDataSource.addSavedPayment(payment),
  );
}

export function deleteSavedPayment(dispatch: Dispatch, instrumentId: string): Promise<void> {
  const change = commerceDataSource
    .deleteSavedPayment(instrumentId)
    .then((isDeleted) => required(isDeleted, 'Unable to delete card'));
  return changeSavedPayments(dispatch, accountActions.deleteSavedPayment, change);
}

export function setDefaultPaymentCard(dispatch: Dispatch, instrumentId: string): Promise<void> {
  const change = commerceDataSource.setDefaultPaymentInstrument(instrumentId);
  return changeSavedPayments(dispatch, accountActions.makeDefaultPayment, change);
}
