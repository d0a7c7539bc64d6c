/*
 * Reads single facts out of the app state for screens: the bag and its payments, the account,
 * store search, the store the shopper is in, and payment options from the product content. They
 * are plain functions of the state that build on the shared account, cart and in-store selectors,
 * and they keep nothing between calls. Before data has loaded they fall back to undefined, false
 * or an empty list.
 */
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import { isGiftCardPayment } from '@/commerce/payments/amountDue';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { NormalizedStore, StoreEventItem } from '@/commerce/records/store';
import { getCustomerId, getDefaultAddress, getSavedPayments } from '@/state/selectors/account';
import { getCart, getCartItems, getCartPayments } from '@/state/selectors/cart';
import { getDiscover } from '@/state/selectors/discover';
import { getCurrentStoreDetails } from '@/state/selectors/inStore';
import { NO_ITEMS } from '@/state/selectors/noItems';
import type { AppState } from '@/state/types';

export const getIsAccountLoading = (state: AppState) => state.account.data?.loading ?? false;

export const getOrder = (state: AppState) => state.account.order?.value;

/**
 * The shared `NO_ITEMS` keeps the result the same array between calls; a new `[]` each time would
 * make `useSelector` redraw after every action.
 */
export const storesSelector = (state: AppState): NormalizedStore[] => state.bopis.data.value ?? NO_ITEMS;

export const filtersStoreSelector = (state: AppState) => state.bopis.filtersStore;

export const getVirtualGiftCard = (state: AppState) =>
  getCartItems(state).find((line) => line.c_isVirtualGiftCard);

export const getDonationProduct = (state: AppState) =>
  getCartItems(state).find((line) => line.c_isDonationProduct);

/**
 * The length check is needed because `every` is true of an empty list, and an empty bag is no gift
 * card bag.
 */
export const getIsVirtualGiftCardOnlyCart = (state: AppState) =>
  getCartItems(state).length > 0 && getCartItems(state).every((line) => line.c_isVirtualGiftCard);

export const getIsDonationProductOnlyCart = (state: AppState) =>
  getCartItems(state).length > 0 && getCartItems(state).every((line) => line.c_isDonationProduct);

export const getSubtotal = (state: AppState) => getCart(state)?.subtotal;

export const getFreeShipping = (state: AppState) => getCart(state)?.freeShipping;

/**
 * The first shipment that is not for pick-up; undefined without a cart or when every shipment is
 * picked up.
 */
export const getRegularShipment = (state: AppState) =>
  getCart(state)?.shipments.find((shipment) => !isPickUp(shipment));

export const getPaymentCreditCard = (state: AppState) =>
  getCartPayments(state).find(({ paymentMethodId }) => paymentMethodId === PaymentInstruments.CREDIT_CARD);

/** Why texts of the gift messages cannot be printed, by line and field. */
export const getCartErrorMessages = (state: AppState) => state.cart.errors;

export const getPaymentInstrumentsSelector = getSavedPayments;

/**
 * No payments at all must give false, hence the length check before `every`.
 */
export const getIsGiftCardOnlyPaymentMethod = (state: AppState) =>
  getCartPayments(state).length > 0 && getCartPayments(state).every(isGiftCardPayment);

/**
 * The expired flag alone decides; no date is compared here.
 */
const getValidCard = (state: AppState) =>
  getSavedPayments(state).find(({ paymentCard }) => !paymentCard?.creditCardExpired);

/** The member has all that an order needs, so checkout may start at its last step. */
export const isRedirectedToLastStep = (state: AppState) =>
  Boolean(getCustomerId(state) && getDefaultAddress(state)?.id && getValidCard(state));

export const getDiscoverFetchLoading = (state: AppState) => getDiscover(state).data.loading;

/**
 * The status is a plain string until a result arrives, and only then an object with a `value`. It
 * starts as '', which gives undefined here.
 */
export const getPermissionStatus = ({ inStore: { permissionStatus } }: AppState) =>
  typeof permissionStatus === 'string' ? undefined : permissionStatus.value;

export const getCurrentStoreEvents = (state: AppState): StoreEventItem[] =>
  getCurrentStoreDetails(state)?.storeEvent?.items ?? NO_ITEMS;

export const getIsApplePayEnabled = (state: AppState) => Boolean(state.product.content.applePay);

export const getIsPayPalEnabled = (state: AppState) => Boolean(state.product.content.payPal);

export const getIsGiftCardEnabled = (state: AppState) => Boolean(state.product.content.giftCard);
