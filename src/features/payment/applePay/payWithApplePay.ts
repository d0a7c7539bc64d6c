import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { UnsettledOrderError } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { isItemNotAvailable } from '@/commerce/payments/isItemNotAvailable';
import { isShippingAddressRefusal } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import type { PlacedOrder } from '@/commerce/records/order';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { OrderNotPlacedRouteData } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import type { AuthorizedPayment, PaymentResponse } from '@/platform/vendors/wallet/types';
import { wallet } from '@/platform/vendors/wallet/wallet';
import { ApplePayRequestBuilder as builder } from './ApplePayRequestBuilder';
import { addressValidator } from './addressValidator';
import { followShippingChoices } from './followShippingChoices';

const { APPLE_PAY } = PaymentInstruments;

interface Purchase {
  cartId: string;
  isPickUpOnly: boolean;
}

export interface ApplePayOutcome extends OrderNotPlacedRouteData {
  order?: PlacedOrder;
  /** What to tell the shopper when there is no order. Empty after cancelling. */
  error: string;
}

class AddressCheckError extends Error {
  /** Written for the shopper. */
  readonly explanation: string;

  constructor(explanation: string, isBilling: boolean) {
    super(isBilling ? 'ERROR BILLING ADDRESS VALIDATION' : 'ERROR SHIPPING ADDRESS VALIDATION');
    this.explanation = explanation;
  }
}

function checkAddress(address: AddressRequest, isPickUpOnly: boolean, isBilling: boolean): void {
  const message = addressValidator(address, isPickUpOnly, isBilling);
  if (message) throw new AddressCheckError(message, isBilling);
}

async function placeOrder(
  { cartId, isPickUpOnly }: Purchase,
  payment: AuthorizedPayment,
): Promise<PlacedOrder> {
  const { shippingContact, billingContact } = payment;

  if (!isPickUpOnly) {
    const shipping = builder.getFullShippingAddressOptions(shippingContact, cartId);
    checkAddress(shipping.address, false, false);
    await commerceDataSource.setShipmentAddress(shipping);
  }
  await commerceDataSource.setCustomerInfo(builder.getCustomerInfo(shippingContact, cartId));

  // The sheet gives a phone number with the shipping contact only.
  const billing = builder.getBillingAddressOptions(
    { ...billingContact, phoneNumber: shippingContact.phoneNumber },
    cartId,
  );
  checkAddress(billing.address, isPickUpOnly, true);
  await commerceDataSource.setBillingAddress(billing);

  const { payments, total } = await commerceDataSource.calculateBasket(cartId);
  await commerceDataSource.updatePayment(
    cartId,
    builder.getPaymentId(payments, APPLE_PAY),
    builder.getPayment(payment, total),
  );
  await commerceDataSource.calculateBasket(cartId);
  reportPaymentMethod(APPLE_PAY);
  return commerceDataSource.submitOrder(cartId);
}

function explain(
  error: unknown,
  { cartId, isPickUpOnly }: Purchase,
  payment?: AuthorizedPayment,
): string | undefined {
  if (error instanceof AddressCheckError) return error.explanation;
  if (!isShippingAddressRefusal(error)) return undefined;
  const shipping = payment && builder.getFullShippingAddressOptions(payment.shippingContact, cartId);
  return (
    (shipping && addressValidator(shipping.address, isPickUpOnly, false)) ||
    string(keys.errors.shippingAddressIncorrect)
  );
}

/** A whole checkout inside the payment sheet. It ends once the sheet has gone, and never rejects. */
export async function payWithApplePay(
  purchase: Purchase,
  { onAuthorized, hasLeft }: { onAuthorized: () => void; hasLeft: () => boolean },
): Promise<ApplePayOutcome> {
  const { cartId, isPickUpOnly } = purchase;
  let dismissal: Promise<void> | undefined;
  let response: PaymentResponse | undefined;
  let order: PlacedOrder | undefined;
  let reason: OrderNotPlacedRouteData = {};
  let error = '';

  try {
    let cart = await commerceDataSource.addPayment(cartId, { paymentMethodId: APPLE_PAY });
    if (isPickUpOnly) cart = await commerceDataSource.calculateBasket(cartId);
    if (hasLeft()) return { error };

    const request = wallet.createPaymentRequest(
      builder.getPaymentMethodsData(),
      builder.getPaymentDetailsInit(cart, isPickUpOnly),
      builder.getPaymentOptions(isPickUpOnly),
    );
    followShippingChoices(request, cart, (text) => {
      error = text;
    });
    dismissal = new Promise((resolve) => request.onDismiss(resolve));

    response = await request.show();
    onAuthorized();
    error = '';
    order = await placeOrder(purchase, response.details);
    response.complete('success');
  } catch (failure) {
    if (failure instanceof UnsettledOrderError) reason = { mayBePlaced: true };
    else if (isItemNotAvailable(failure)) reason = { isItemNotAvailable: true };
    // Once it shows, the sheet itself says that a payment failed. Before that, only the app can.
    error =
      explain(failure, purchase, response?.details) ??
      (dismissal ? error : string(keys.errors.paymentAvailable));
    response?.complete(reason.mayBePlaced ? 'unknown' : 'fail');
  }

  await dismissal;
  return { order, error, ...reason };
}
