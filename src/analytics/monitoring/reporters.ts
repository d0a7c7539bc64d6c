/*
 * Reports the shopper's steps to Dynatrace as named actions that carry a few values and, when the
 * step failed, an error. Most reporters gather their values, enter an action and hand both to
 * reportAndLeave, which sends them and closes the action. The exported reporters are all wrapped
 * in neverThrowing, so a failure inside one is recorded and does not reach the caller.
 */
import { neverThrowing } from '@/analytics/neverFailing';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

type Values = Record<string, string | number | undefined>;

interface DeliverySelection {
  bopis?: { bopis?: boolean };
  me?: { name?: string };
}

function reportAndLeave(action: DynatraceAction, values: Values, errorName?: string, error?: unknown) {
  try {
    for (const [key, value] of Object.entries(values)) {
      // Numbers are told by their type, so a 0 is still sent; undefined and empty text are
      // skipped.
      if (typeof value === 'number') action.reportDoubleValue(key, value);
      else if (value) action.reportStringValue(key, value);
    }
    // Only its text: a failed request's error also carries the request's headers and body.
    if (errorName && error) action.reportError(errorName, String(error));
  } finally {
    // Runs even when a report above throws, as the action would otherwise stay open.
    action.leaveAction();
  }
}

/** A step with one text value. Its error counts only when the value is missing. */
const textStep = (actionName: string, key: string, errorName: string) =>
  neverThrowing((value: string | undefined, error?: unknown) =>
    reportAndLeave(Dynatrace.enterAutoAction(actionName), { [key]: value }, errorName, !value && error),
  );

export const reportLogin = textStep('login', 'customer_id', 'login error');
export const reportPdpView = textStep('PDP view', 'product_sku', 'PDP view error');
export const reportPromoCode = textStep('add promo', 'promo_code', 'add promo code error');
export const reportPaymentMethod = textStep('payment', 'payment_method', 'payment error');

export const reportPlpResultCount = neverThrowing(
  (count: number | undefined, isSearch?: boolean, error?: unknown) => {
    const action = Dynatrace.enterAutoAction(isSearch ? 'search results' : 'PLP view');
    // A count of 0 becomes undefined, because reportAndLeave would send the number. An empty
    // result thus has no value, and an error passed with it is reported.
    const values = { [isSearch ? 'search_results' : 'plp_results']: count || undefined };
    reportAndLeave(action, values, 'PLP view error', !count && error);
  },
);

export const reportCartAction = neverThrowing(
  (productId: string | undefined, cart?: NormalizedCart | null, isView?: boolean, error?: unknown) => {
    // Worked out before the action is entered, so that a throw here leaves no action open. A cart
    // of one item at 30 gives cart_count 1 and price 30.
    const values = {
      product_sku: isView ? undefined : productId,
      cart_count: cart?.itemCount,
      price: cart?.total?.value.toNumber(),
    };
    const action = Dynatrace.enterAutoAction(isView ? 'view cart' : 'add to cart');
    // The cart decides whether the step succeeded: an error passed beside a cart is dropped.
    reportAndLeave(action, values, 'add to cart error', !cart && error);
  },
);

export const reportSelectedDelivery = neverThrowing(
  (selection: DeliverySelection | undefined, error?: unknown) => {
    // Pickup together with a method named "Fast" gives "BOPIS | Fast". With neither, the joined
    // text is empty and no value is sent.
    const methods = [selection?.bopis?.bopis && 'BOPIS', selection?.me?.name].filter(Boolean);
    const action = Dynatrace.enterAutoAction('delivery method');
    reportAndLeave(
      action,
      { delivery_method: methods.join(' | ') },
      'add delivery method error',
      !selection && error,
    );
  },
);

export const reportOrderConfirmation = neverThrowing((order: PlacedOrder | undefined, error?: unknown) => {
  // Without an order every value is undefined, so only the error is sent. Two lines V1 and V2 give
  // the list "V1,V2".
  const values = {
    product_sku_list: order?.productItems.map(({ productId }) => productId).join(','),
    order_id: order?.orderId,
    subtotal: order?.subtotal.value.toNumber(),
    total: order?.total.value.toNumber(),
  };
  reportAndLeave(
    Dynatrace.enterAutoAction('order confirmation'),
    values,
    'order confirmation error',
    !order && error,
  );
});

/** Marks something that happened at one moment, such as a crashed web view. */
export const reportIncident = neverThrowing((actionName: string, values: Values) =>
  reportAndLeave(Dynatrace.enterManualAction(actionName), values),
);

/**
 * Left as soon as it is entered: the action's name is the whole report.
 */
export const reportTouch = neverThrowing((actionName: string) =>
  Dynatrace.enterAutoAction(actionName).leaveAction(),
);
