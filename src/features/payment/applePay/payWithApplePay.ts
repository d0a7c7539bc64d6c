import type { Dispatch } from 'redux';
import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { OrderChangedError, type OrderPart, orderParts } from '@/commerce/orders/orderParts';
import { isShippingAddressRefusal } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { CommerceDataSource } from '@/commerce/types';
import { whyNotPlaced } from '@/features/payment/whyNotPlaced';
import type { OrderNotPlacedRouteData } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { AuthorizedPayment, PaymentResponse } from '@/platform/vendors/wallet/types';
import { wallet } from '@/platform/vendors/wallet/wallet';
import { addWalletPayment } from '@/state/cart/payments';
import { OrderRefusedError, placeApprovedOrder } from '@/state/cart/placeApprovedOrder';
import { removeAbandonedPayments } from '@/state/cart/prepareOrder';
import { ApplePayRequestBuilder as builder } from './ApplePayRequestBuilder';
import { addressValidator } from './addressValidator';
import { followShippingChoices } from './followShippingChoices';

const { APPLE_PAY } = PaymentInstruments;

interface WalletPurchase {
  dispatch: Dispatch;
  /** The bag as it was on screen at the press. */
  cart: NormalizedCart;
  isPickUpOnly: boolean;
}

export interface ApplePayOutcome {
  order?: PlacedOrder;
  notPlaced?: OrderNotPlacedRouteData;
  /** Where the basket is not what the shopper has approved, which has kept the order back. */
  changes?: OrderPart[];
  /** What to tell the shopper when there is no order. Empty after cancelling. */
  error: string;
  /** The basket as the sheet found it, and wrote the wallet's delivery over. */
  overwritten?: NormalizedCart;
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

/** Writes what the wallet tells of its holder to the basket, and orders what the sheet has shown. */
function orderFromSheet(
  { dispatch, cart, isPickUpOnly }: WalletPurchase,
  payment: AuthorizedPayment,
  inSheet: NormalizedCart,
) {
  const { shippingContact, billingContact } = payment;
  const cartId = cart.id;
  const { delivery, total } = orderParts(inSheet);
  // Who gets the order, the sheet tells only with the payment. `prepare` fills that in, as the shop has taken it, and the
  // comparison comes after.
  const approved = { ...orderParts(cart), delivery, total };

  async function prepare(basket: CommerceDataSource) {
    if (!isPickUpOnly) {
      const shipping = builder.getFullShippingAddressOptions(shippingContact, cartId);
      checkAddress(shipping.address, false, false);
      approved.address = orderParts(await basket.setShipmentAddress(shipping)).address;
    }
    const contact = builder.getCustomerInfo(shippingContact, cartId);
    approved.email = orderParts(await basket.setCustomerInfo(contact)).email;

    // The sheet gives a phone number with the shipping contact only.
    const billing = builder.getBillingAddressOptions(
      { ...billingContact, phoneNumber: shippingContact.phoneNumber },
      cartId,
    );
    checkAddress(billing.address, isPickUpOnly, true);
    await basket.setBillingAddress(billing);
    const { payments, total } = await basket.calculateBasket(cartId);
    const paymentId = builder.getPaymentId(payments, APPLE_PAY);
    const paid = await basket.updatePayment(cartId, paymentId, builder.getPayment(payment, total));
    return removeAbandonedPayments(basket, paid, paymentId);
  }

  return placeApprovedOrder(dispatch, {
    approved,
    prepare,
    submit(basket) {
      reportPaymentMethod(APPLE_PAY);
      return basket.submitOrder(cartId);
    },
  });
}

function explain(
  error: unknown,
  { cart, isPickUpOnly }: WalletPurchase,
  payment?: AuthorizedPayment,
): string | undefined {
  if (error instanceof AddressCheckError) return error.explanation;
  if (!isShippingAddressRefusal(error)) return undefined;
  const shipping = payment && builder.getFullShippingAddressOptions(payment.shippingContact, cart.id);
  return (
    (shipping && addressValidator(shipping.address, isPickUpOnly, false)) ||
    string(keys.errors.shippingAddressIncorrect)
  );
}

/** A whole checkout inside the payment sheet. It ends once the sheet has gone, and never rejects. */
export async function payWithApplePay(
  purchase: WalletPurchase,
  { onAuthorized, hasLeft }: { onAuthorized: () => void; hasLeft: () => boolean },
): Promise<ApplePayOutcome> {
  const { dispatch, isPickUpOnly } = purchase;
  let dismissal: Promise<void> | undefined;
  let response: PaymentResponse | undefined;
  let order: PlacedOrder | undefined;
  let notPlaced: OrderNotPlacedRouteData | undefined;
  let changes: OrderPart[] | undefined;
  let overwritten: NormalizedCart | undefined;
  let error = '';

  try {
    const cart = await addWalletPayment(dispatch, APPLE_PAY, { silent: true });
    let inSheet = cart;
    if (hasLeft()) return { error };

    const request = wallet.createPaymentRequest(
      builder.getPaymentMethodsData(),
      builder.getPaymentDetailsInit(cart, isPickUpOnly),
      builder.getPaymentOptions(isPickUpOnly),
    );
    followShippingChoices(request, {
      dispatch,
      cart,
      onShow: (updated) => {
        inSheet = updated;
      },
      setError: (text) => {
        error = text;
      },
    });
    dismissal = new Promise((resolve) => request.onDismiss(resolve));
    overwritten = cart;

    response = await request.show();
    onAuthorized();
    error = '';
    ({ order } = await orderFromSheet(purchase, response.details, inSheet));
    response.complete('success');
  } catch (cause) {
    // Without an answer, the shopper has closed the sheet.
    if (!dismissal || response) recordFailure(cause);
    const failure = cause instanceof OrderRefusedError ? cause.cause : cause;
    if (failure instanceof OrderChangedError) ({ changes } = failure);
    notPlaced = whyNotPlaced(failure);
    // Once it shows, the sheet itself says that a payment failed. Before that, only the app can.
    error =
      explain(failure, purchase, response?.details) ??
      (dismissal ? error : string(keys.errors.paymentAvailable));
    response?.complete(notPlaced?.mayBePlaced ? 'unknown' : 'fail');
  }

  await dismissal;
  return { order, notPlaced, changes, error, overwritten };
}
