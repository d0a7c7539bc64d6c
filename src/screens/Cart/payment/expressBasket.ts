import { isPickUpOnly } from '@/commerce/cart/lines';
import { findPayment, isApprovedPayPal } from '@/commerce/payments/walletPayments';
import { PaymentInstruments } from '@/commerce/records/payment';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import type { AppStore } from '@/framework/app/types';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { changeBasket } from '@/state/cart/changeBasket';
import { addWalletPayment } from '@/state/cart/payments';
import { keepPickUps } from '@/state/cart/pickUps';
import type { KlarnaExpressAddress } from './klarnaExpress/types';

// An express payment skips the checkout's first two steps, so it gives the basket what they would have.

const { PAYPAL } = PaymentInstruments;

/** Another device may have changed the bag since it was shown, as while the shopper was on a provider's page. */
async function readBag(basket: CommerceDataSource) {
  const cart = await basket.fetchCart();
  return { cart, cartId: cart.id, isPickUpOnly: isPickUpOnly(cart.items) };
}

/** The caller works the totals out, once all is set. */
async function setDefaultShippingMethod(basket: CommerceDataSource, cartId: string) {
  const methods = await basket.getShippingMethods(cartId);
  if (!methods) throw new Error('The shipping methods cannot be read');
  const method = methods.deliveries.find(({ id }) => id === methods.defaultDeliveryId);
  if (!method?.id || method.bopis) return;
  await basket.addShippingMethod(cartId, DeliveryOption.Home, method.id, { useAnswer: true });
}

export async function prepareForKlarna(store: AppStore, address: KlarnaExpressAddress): Promise<void> {
  await changeBasket(store.dispatch, async (basket) => {
    const { cart, cartId, isPickUpOnly } = await readBag(basket);
    if (isPickUpOnly) await basket.setBillingAddress({ cartId, address });
    else
      await basket.setShipmentAddress({
        cartId,
        shipmentId: DeliveryOption.Home,
        useAsBilling: true,
        address,
      });
    await basket.setCustomerInfo({ cartId, email: address.emailAddress });
    if (!isPickUpOnly) await setDefaultShippingMethod(basket, cartId);
    await keepPickUps(basket, cart).catch(logError);
    return basket.calculateBasket(cartId);
  });
}

/** Adds a PayPal payment for the bag with its default delivery, and gives the page on which to approve it. */
export async function addPayPalPayment(store: AppStore): Promise<{ paymentId: string; checkoutURL: string }> {
  const prepare = async (basket: CommerceDataSource) => {
    const { cart, cartId, isPickUpOnly } = await readBag(basket);
    if (!isPickUpOnly) await setDefaultShippingMethod(basket, cartId);
    await keepPickUps(basket, cart).catch(logError);
    return basket.calculateBasket(cartId);
  };
  await changeBasket(store.dispatch, prepare, { silent: true });

  const options = { isFromCart: true, useAnswer: true, silent: true };
  const payment = findPayment(await addWalletPayment(store.dispatch, PAYPAL, options), PAYPAL);
  if (!payment?.id || !payment.payPalMerchantURL) throw new Error('PayPal gave no approval page');
  return { paymentId: payment.id, checkoutURL: payment.payPalMerchantURL };
}

/** Has the backend fetch the buyer and the address from PayPal. Tells whether the payment came back approved. */
export async function confirmPayPalPayment(store: AppStore, paymentId: string): Promise<boolean> {
  const confirm = async (basket: CommerceDataSource) => {
    const options = { isFromCart: true, useAnswer: true };
    const paid = await basket.updatePayment(undefined, paymentId, { paymentMethodId: PAYPAL }, options);
    await keepPickUps(basket, paid).catch(logError);
    return basket.calculateBasket(paid.id);
  };
  const cart = await changeBasket(store.dispatch, confirm, { silent: true });
  return isApprovedPayPal(findPayment(cart, PAYPAL, paymentId));
}

/** Shows the bag as an interrupted payment has left it. */
export function refreshBag(store: AppStore): void {
  calculateBasket(store.dispatch, undefined, { isBasketCall: true, silent: true }).catch(logError);
}
