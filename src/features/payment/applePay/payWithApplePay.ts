import type { Dispatch } from 'redux';
import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { amountDue } from '@/commerce/payments/amountDue';
import { isShippingAddressRefusal } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import type { PlacedOrder } from '@/commerce/records/order';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { CommerceDataSource } from '@/commerce/types';
import { whyNotPlaced } from '@/features/payment/whyNotPlaced';
import type { OrderNotPlacedRouteData } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import type { Currency } from '@/foundation/money/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { AuthorizedPayment, PaymentResponse } from '@/platform/vendors/wallet/types';
import { wallet } from '@/platform/vendors/wallet/wallet';
import { addWalletPayment } from '@/state/cart/payments';
import { placeApprovedOrder, TotalChangedError } from '@/state/cart/placeOrder';
import { ApplePayRequestBuilder as builder } from './ApplePayRequestBuilder';
import { addressValidator } from './addressValidator';
import { followShippingChoices } from './followShippingChoices';

const { APPLE_PAY } = PaymentInstruments;

interface Purchase {
  dispatch: Dispatch;
  cartId: string;
  isPickUpOnly: boolean;
}

export interface ApplePayOutcome {
  order?: PlacedOrder;
  notPlaced?: OrderNotPlacedRouteData;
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

/** Writes what the wallet tells of its holder to the basket, and orders it unless that has changed its total. */
function placeOrder(
  { dispatch, cartId, isPickUpOnly }: Purchase,
  payment: AuthorizedPayment,
  approved: Currency,
) {
  const { shippingContact, billingContact } = payment;

  async function prepare(basket: CommerceDataSource) {
    if (!isPickUpOnly) {
      const shipping = builder.getFullShippingAddressOptions(shippingContact, cartId);
      checkAddress(shipping.address, false, false);
      await basket.setShipmentAddress(shipping);
    }
    await basket.setCustomerInfo(builder.getCustomerInfo(shippingContact, cartId));

    // The sheet gives a phone number with the shipping contact only.
    const billing = builder.getBillingAddressOptions(
      { ...billingContact, phoneNumber: shippingContact.phoneNumber },
      cartId,
    );
    checkAddress(billing.address, isPickUpOnly, true);
    await basket.setBillingAddress(billing);
    return basket.calculateBasket(cartId);
  }

  return placeApprovedOrder(dispatch, {
    approved,
    prepare,
    async submit(basket, { payments, total }) {
      const paymentId = builder.getPaymentId(payments, APPLE_PAY);
      await basket.updatePayment(cartId, paymentId, builder.getPayment(payment, total));
      reportPaymentMethod(APPLE_PAY);
      return basket.submitOrder(cartId);
    },
  });
}

function explain(
  error: unknown,
  { cartId, isPickUpOnly }: Purchase,
  payment?: AuthorizedPayment,
): string | undefined {
  if (error instanceof AddressCheckError) return error.explanation;
  if (error instanceof TotalChangedError) return string(keys.errors.totalChanged);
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
  const { dispatch, isPickUpOnly } = purchase;
  let dismissal: Promise<void> | undefined;
  let response: PaymentResponse | undefined;
  let order: PlacedOrder | undefined;
  let notPlaced: OrderNotPlacedRouteData | undefined;
  let error = '';

  try {
    const cart = await addWalletPayment(dispatch, APPLE_PAY, { silent: true });
    let shown = cart;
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
        shown = updated;
      },
      setError: (text) => {
        error = text;
      },
    });
    dismissal = new Promise((resolve) => request.onDismiss(resolve));

    response = await request.show();
    onAuthorized();
    error = '';
    ({ order } = await placeOrder(purchase, response.details, amountDue(shown)));
    response.complete('success');
  } catch (failure) {
    // Without an answer, the shopper has closed the sheet.
    if (!dismissal || response) recordFailure(failure);
    notPlaced = whyNotPlaced(failure);
    // Once it shows, the sheet itself says that a payment failed. Before that, only the app can.
    error =
      explain(failure, purchase, response?.details) ??
      (dismissal ? error : string(keys.errors.paymentAvailable));
    response?.complete(notPlaced?.mayBePlaced ? 'unknown' : 'fail');
  }

  await dismissal;
  return { order, notPlaced, error };
}
