import pick from 'lodash/pick';
import type { Dispatch } from 'redux';
import { withPlainFailure } from '@/commerce/client/errors';
import { fetchProductAssetContent, ProductContentAsset } from '@/commerce/client/fetchProductAssetContent';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { PaymentOptions } from '@/commerce/types';
import { paymentKeys } from '@/foundation/constants/commerce';
import { asyncAction } from '@/state/async/asyncAction';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { cartActions, paymentActions } from './cartActions';

export async function addPayment(
  dispatch: Dispatch,
  basketId: string | undefined,
  payment: PaymentInstrumentRequest,
  { silent, ...options }: PaymentOptions & { silent?: boolean } = {},
) {
  const change = requireCommerceCloud().addPayment(basketId, payment, options);
  return asyncAction(change, cartActions.add, dispatch, silent);
}

export async function updatePayment(
  dispatch: Dispatch,
  basketId: string | undefined,
  paymentId: string,
  payment: PaymentInstrumentRequest,
) {
  const change = requireCommerceCloud().updatePayment(basketId, paymentId, payment);
  return asyncAction(change, paymentActions.update, dispatch);
}

const removals = new Map<string, Promise<NormalizedCart>>();

/** Leaving the checkout asks twice for a gift card's removal, and the second request would be refused. */
export async function removePayment(dispatch: Dispatch, paymentId: string) {
  const removal =
    removals.get(paymentId) ??
    asyncAction(requireCommerceCloud().removePayment(paymentId), paymentActions.remove, dispatch).finally(
      () => removals.delete(paymentId),
    );
  removals.set(paymentId, removal);
  return removal;
}

/** Loads which ways to pay the shop has switched on. */
export async function fetchAvailablePayments(dispatch: Dispatch): Promise<void> {
  const settings = fetchProductAssetContent(ProductContentAsset.MobilePaymentContentAsset).then((content) =>
    pick(content, paymentKeys),
  );
  await withPlainFailure(() => asyncAction(settings, cartActions.payments, dispatch, true));
}
