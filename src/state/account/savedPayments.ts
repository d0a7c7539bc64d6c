import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import type { PaymentInstrumentRequest, SavedPaymentMethod } from '@/commerce/records/payment';
import type { CommerceDataSource } from '@/commerce/types';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { createShoppersQueue } from '@/state/shoppersQueue';
import { accountActions } from './accountActions';
import { changeThenRead } from './changeThenRead';

/** A slow answer from before a change must not replace the one from after it. */
const takeTurn = createShoppersQueue();

const readCards = (client: CommerceDataSource, dispatch: Dispatch): Promise<SavedPaymentMethod[]> =>
  asyncAction(client.fetchSavedPayments(), accountActions.fetchSavedPayments, dispatch);

export async function fetchSavedPayments(dispatch: Dispatch): Promise<void> {
  await withPlainFailure(() => takeTurn((client) => readCards(client, dispatch)));
}

function changeSavedPayments(
  dispatch: Dispatch,
  types: AsyncActionTypes<{ value: unknown }>,
  change: (client: CommerceDataSource) => Promise<unknown>,
  isMade: (cards: SavedPaymentMethod[]) => boolean,
): Promise<void> {
  const changing = takeTurn((client) =>
    changeThenRead(change(client), () => readCards(client, dispatch), isMade),
  );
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
    (client) => client.addSavedPayment(payment),
    (cards) => cards.some(isSameCard),
  );
}

export function deleteSavedPayment(dispatch: Dispatch, instrumentId: string): Promise<void> {
  return changeSavedPayments(
    dispatch,
    accountActions.deleteSavedPayment,
    async (client) => required(await client.deleteSavedPayment(instrumentId), 'Unable to delete card'),
    (cards) => cards.every(({ id }) => id !== instrumentId),
  );
}

export function setDefaultPaymentCard(dispatch: Dispatch, instrumentId: string): Promise<void> {
  return changeSavedPayments(
    dispatch,
    accountActions.makeDefaultPayment,
    (client) => client.setDefaultPaymentInstrument(instrumentId),
    (cards) => cards.some(({ id, defaultPaymentCard }) => defaultPaymentCard && id === instrumentId),
  );
}
