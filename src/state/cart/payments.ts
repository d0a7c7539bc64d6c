import { pick } from 'es-toolkit/object/pick';
import type { Dispatch } from 'redux';
import { fetchProductAssetContent, ProductContentAsset } from '@/commerce/client/fetchProductAssetContent';
import { unlessMade } from '@/commerce/client/unlessMade';
import { assertApproved, type OrderParts } from '@/commerce/orders/orderParts';
import { amountDue } from '@/commerce/payments/amountDue';
import { findPayment } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PaymentInstruments } from '@/commerce/records/payment';
import type { CommerceDataSource, PaymentOptions } from '@/commerce/types';
import { paymentKeys } from '@/foundation/constants/commerce';
import type { Currency } from '@/foundation/money/types';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { cartActions, paymentActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';
import { billTo } from './prepareOrder';

interface WalletPaymentOptions extends PaymentOptions {
  /** What the shopper saw at the press, where that is to be ordered. */
  approved?: OrderParts;
  billing?: AddressRequest;
  silent?: boolean;
}

/** Adds a wallet's payment for all that is due, which its holder has yet to approve. */
export async function addWalletPayment(
  dispatch: Dispatch,
  paymentMethodId: PaymentInstruments,
  { approved, billing, silent, ...options }: WalletPaymentOptions = {},
) {
  requireCommerceCloud();
  const add = async (basket: CommerceDataSource) => {
    const ask = (amount: Currency) => basket.addPayment(undefined, { paymentMethodId, amount }, options);
    // Another device may have changed whom it bills.
    const found = billing
      ? await billTo(basket, await basket.calculateBasket(), billing)
      : await currentBasket(basket);
    const cart = await ask(amountDue(found));
    // The total may have changed on another device. A wallet's new payment takes the place of its last.
    const due = amountDue(cart);
    return findPayment(cart, paymentMethodId)?.amount?.value.equals(due.value) ? cart : ask(due);
  };
  const cart = await changeBasket(dispatch, add, { types: cartActions.add, silent });
  // Or the holder would be asked to approve what they have not seen.
  if (approved) assertApproved(approved, cart);
  return cart;
}

/** Leaving the checkout asks twice for a gift card's removal, and the second request would be refused. */
export async function removePayment(dispatch: Dispatch, paymentId: string) {
  requireCommerceCloud();
  const remove = async (basket: CommerceDataSource) => {
    const cart = await currentBasket(basket);
    const isThere = ({ payments }: NormalizedCart) => payments.some(({ id }) => id === paymentId);
    if (!isThere(cart)) return cart;
    return unlessMade(basket, basket.removePayment(paymentId), (latest) => !isThere(latest));
  };
  return changeBasket(dispatch, remove, { types: paymentActions.remove });
}

/** Loads which ways to pay the shop has switched on. While that cannot be read, they are as they were last time. */
export async function fetchAvailablePayments(dispatch: Dispatch): Promise<void> {
  const content = await fetchProductAssetContent(ProductContentAsset.MobilePaymentContentAsset);
  dispatch({ type: cartActions.payments.done, value: pick(content, paymentKeys) });
  const { failure: error } = content;
  if (!error) return;
  dispatch({ type: cartActions.payments.fail, error });
  throw error;
}
