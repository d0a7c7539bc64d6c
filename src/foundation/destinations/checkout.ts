import type { PlacedOrder } from '@/commerce/records/order';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { OrderReviewOptions } from '@/features/payment/types';
import type { Navigator } from '@/framework/navigator/types';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { SaveAddress } from '@/screens/Checkout/types';
import type { BagRequests } from '@/state/cart/askForBag';
import type { Destination } from './destination';

export interface CartRouteData {
  /** The opener has asked for the bag already. */
  takeRequests?: () => BagRequests | undefined;
}

export const toCart = (data?: CartRouteData): Destination => ['/cart', data];

export interface CheckoutRouteData {
  /** A link leads past the bag, which takes out what cannot be ordered. */
  comesFromBag?: true;
  /** Measures the wait for the screen, which leaves it. */
  dynatraceAction?: DynatraceAction;
  /** The bag has prepared the basket and the buyer has approved its PayPal payment. */
  isFromExpressPayPal?: boolean;
  /** The bag has prepared the basket with the address that Klarna gave. */
  isFromExpressKlarna?: boolean;
}

export const toCheckout = (data: CheckoutRouteData): Destination => ['/cart/checkout', data];

export interface CheckoutAddAddressRouteData {
  onSaveAddress: SaveAddress;
  email: string;
}

export const toCheckoutAddAddress = (data: CheckoutAddAddressRouteData): Destination => [
  '/cart/checkout-add-address',
  data,
];

export interface OrderReviewRouteData extends OrderReviewOptions {
  order: PlacedOrder;
  productDetails: NormalizedProduct[];
  customerIdFromProps?: string;
  /** It went before it could be read, and the purchase has been reported. */
  wasShown?: boolean;
  /** The navigator's `open`, of the screen that placed the order. */
  open: Navigator['open'];
}

export const toOrderReview = (data: OrderReviewRouteData): Destination => ['/cart/order-review', data];

export interface OrderNotPlacedRouteData {
  isItemNotAvailable?: boolean;
  /** The order's answer was lost, and the shop could not be asked what became of it. */
  mayBePlaced?: boolean;
  /** There is nothing left to send again. */
  isBagLost?: boolean;
}

export const toOrderNotPlaced = (data: OrderNotPlacedRouteData): Destination => [
  '/cart/checkout/order-not-placed',
  data,
];
