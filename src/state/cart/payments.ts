import { pick } from 'es-toolkit/object/pick';
import type { Dispatch } from 'redux';
import { fetchProductAssetContent, ProductContentAsset } from '@/commerce/client/fetchProductAssetContent';
import { assertApproved, type OrderParts } from '@/commerce/orders/orderParts';
import { amountDue } from '@/commerce/payments/amountDue';
import { findPayment } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import type { PaymentInstruments } from '@/commerce/records/payment';
import type { CommerceDataSource, PaymentOptions } from '@/commerce/types';
import { paymentKeys } from '@/foundation/constants/commerce';
import type { Currency } from '@/foundation/money/types';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { cartActions, paymentActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';
import { payBesideGiftCards, takeOutPayment } from './prepareOrder';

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
  const pay = (amount: Currency) => ({ paymentMethodId, amount });
  const add = async (basket: CommerceDataSource) => {
    const cart = await payBesideGiftCards(basket, { billing, pay, options });
    // The total may have changed on another device meanwhile.
    const isCurrent = findPayment(cart, paymentMethodId)?.amount?.value.equals(amountDue(cart).value);
    return isCurrent ? cart : payBesideGiftCards(basket, { billing, pay, options });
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
    return cart.payments.some(({ id }) => id === paymentId) ? takeOutPayment(basket, paymentId) : cart;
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
