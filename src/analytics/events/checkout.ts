/*
 * Builds the hits for opening checkout, starting it, saving its shipping and delivery steps and
 * reusing the shipping address for billing. The actions pair a hit name with a builder that only
 * shapes its arguments, and `actionEvent` sends the result within the call, so callers pass the
 * cart as it stands at that moment.
 */
import { normalizeCartItemsAnalyticsProperties } from '@/analytics/hits/analyticsProducts';
import { customAdobeSerializeProducts } from '@/analytics/hits/productsString';
import type { CartItem } from '@/commerce/records/cart';
import { bagScreenView, bagTotals } from './bag';
import { actionEvent, loginState } from './defineEvent';

/**
 * Cart lines are normalized first because the serializer works on analytics products, not on cart
 * records.
 */
const lineEntries = (lines: CartItem[] | undefined) =>
  customAdobeSerializeProducts(normalizeCartItemsAnalyticsProperties(lines));

export const checkoutScreenViewEvent = bagScreenView('Checkout', 'checkout', 'scCheckout');

/**
 * The parameters are taken from `bagTotals`, so a change there reaches the callers of this event
 * through the type checker.
 */
export const checkoutInitiationAnalyticsEvent = actionEvent(
  'Checkout Initiation',
  (...totals: Parameters<typeof bagTotals>) => ({
    ...bagTotals(...totals),
    '&&events': 'event14,scCheckout',
  }),
);

/**
 * An undefined or empty `userId` sends just `userLoginState: 'guest'`, with no `userId` key.
 */
export const saveAndContinueShippingAnalyticsEvent = actionEvent(
  'Save & Continue Shipping',
  (
    cartId: string,
    city: string | undefined,
    stateCode: string | undefined,
    postalCode: string | undefined,
    lines: CartItem[] | undefined,
    userId?: string,
  ) => ({
    identifier: cartId,
    ...loginState(userId),
    shippingCity: city,
    shippingState: stateCode,
    shippingZipCode: postalCode,
    '&&products': lineEntries(lines),
    '&&events': 'event251',
  }),
);

/**
 * `userId` comes last, so a caller without a pick-up still has to fill the two pick-up places with
 * undefined.
 */
export const saveAndContinueDeliveryAnalyticsEvent = actionEvent(
  'Save & Continue Delivery',
  (
    cartId: string,
    lines: CartItem[] | undefined,
    shipDeliveryId?: string,
    shipDeliveryName?: string,
    pickupDeliveryId?: string,
    pickupDeliveryName?: string,
    userId?: string,
  ) => ({
    identifier: cartId,
    ...loginState(userId),
    shipDeliveryId,
    shipDeliveryName,
    pickupDeliveryId,
    pickupDeliveryName,
    '&&products': lineEntries(lines),
    '&&events': 'event252',
  }),
);

export const billingSameAsShippingAnalyticsEvent = actionEvent(
  'Billing same as shipping',
  (
    cartId: string,
    city: string | undefined,
    stateCode: string | undefined,
    postalCode: string | undefined,
    userId?: string,
  ) => ({
    identifier: cartId,
    ...loginState(userId),
    billingCity: city,
    billingState: stateCode,
    billingZipCode: postalCode,
    '&&events': 'event54',
  }),
);
