import { compact } from 'es-toolkit/array/compact';
import { union } from 'es-toolkit/array/union';
import { sumBy } from 'es-toolkit/math/sumBy';
import { createSelector } from 'reselect';
import { extractNotOrderableCartItems, getUnAvailableItems, isPickUpOnly } from '@/commerce/cart/lines';
import { chosenStoreOf, lineStores } from '@/commerce/cart/pickup';
import { isRefusal } from '@/commerce/client/errors';
import { findHomeShipment, isPickUp } from '@/commerce/delivery/shippingMethods';
import { amountOf } from '@/commerce/normalizers/money';
import { findNews } from '@/commerce/orders/knownBag';
import { giftCardsTotal, isGiftCardPayment } from '@/commerce/payments/amountDue';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import type { CartItem, CartPromo } from '@/commerce/records/cart';
import type { NormalizedPayment } from '@/commerce/records/payment';
import { DeliveryOption } from '@/commerce/records/store';
import { brandRules } from '@/foundation/brand/brandRules';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import type { AppState } from '@/state/types';
import { NO_ITEMS } from './noItems';

export const getCart = (state: AppState) => state.cart.data.value ?? null;

/** Why the bag may not be as the shop has it. A change that was refused has left it as it was. */
export function getBagError(state: AppState): unknown {
  const { error } = state.cart.data;
  return getCart(state) && isRefusal(error) ? undefined : error;
}

export const getIsCartLoading = (state: AppState) => state.cart.data.loading;
export const isCartLoading = (state: AppState) => getIsCartLoading(state);

/** The bag has been read, and every change to it since has had its answer. */
export const getIsBagKnown = (state: AppState) =>
  Boolean(getCart(state)) && !getIsCartLoading(state) && !getBagError(state);

export const getCartId = (state: AppState) => getCart(state)?.id ?? '';
export const getCustomerInfoEmail = (state: AppState) => getCart(state)?.customerInfo?.email;

// Lines

export const getCartItems = (state: AppState): CartItem[] => getCart(state)?.items ?? NO_ITEMS;
export const getCartProductDetails = (state: AppState) => getCart(state)?.productDetails;

export const getHasGiftCard = (state: AppState) => getCartItems(state).some(isGiftCard);

export const getIsCartBopisOnly = (state: AppState) => isPickUpOnly(getCartItems(state));

/** What the bag takes out once it is open. The main brand's app sells no white-glove products. */
const getLeavingLines = (state: AppState) =>
  union(
    getUnAvailableItems(getCartItems(state)),
    brandRules.sellsNoWhiteGlove ? extractNotOrderableCartItems(getCart(state) ?? undefined) : [],
  );

/** How many units there are to buy. */
export const getCartItemsCount = (state: AppState) =>
  (getCart(state)?.itemCount ?? 0) - sumBy(getLeavingLines(state), ({ quantity }) => quantity);

/** Nobody can check out before these have left the bag or, for a pick-up that its store cannot hand out, changed. */
export const getHasNotOrderableLines = (state: AppState) =>
  getLeavingLines(state).length > 0 ||
  getCartItems(state).some(({ available }) => available === false) ||
  getHasStrayPickUps(state);

export const getCanCheckOut = (state: AppState) =>
  getCartItems(state).length > 0 && !getHasNotOrderableLines(state);

const idOf = ({ itemId, productId, c_fromStoreId }: CartItem) =>
  compact([itemId, productId, c_fromStoreId]).join(' ');

/** The lines that have not been checked for what this app cannot sell: a text, which changes with them alone. */
export function getUncheckedLines(state: AppState): string {
  const checked = state.cart.check.value?.items.map(idOf) ?? [];
  return getCartItems(state)
    .map(idOf)
    .filter((id) => !checked.includes(id))
    .join();
}

/** Nobody can say yet whether all of the bag can be ordered. */
export const getIsBagUnchecked = (state: AppState) => getUncheckedLines(state) !== '';

/** The bag's check has them all wait at one store. What is elsewhere even so is not to be had there. */
export const getHasStrayPickUps = (state: AppState) => {
  const cart = getCart(state);
  return cart !== null && lineStores(cart).length > 1 && !getIsBagUnchecked(state);
};

export const getHasCheckFailed = (state: AppState) => Boolean(state.cart.check.error);

export const getCartHasBopis = (state: AppState) => getCartItems(state).some((line) => line.bopis);

/** Where all pick-ups are to wait, some of which can be at another store still. */
export function getBopisStore(state: AppState) {
  const cart = getCart(state);
  return cart ? chosenStoreOf(cart) : undefined;
}

/** What another device has changed of the bag since the shopper saw it last. One that was emptied speaks for itself. */
export const getChangesElsewhere = createSelector(
  [(state: AppState) => state.cart.known, getCart],
  (known, cart) => (known && cart?.items.length ? findNews(known, cart) : NO_ITEMS),
);

// Totals

export const getCurrency = (state: AppState) => getCart(state)?.currency ?? defaultCurrency;
export const getTotal = (state: AppState) => getCart(state)?.total;
export const getCartTotal = (state: AppState) => getTotal(state);
export const getActivePromo = (state: AppState): CartPromo[] => getCart(state)?.promos ?? NO_ITEMS;

// Shipments

export const getAddressDraft = ({ cart }: AppState) => cart.addressDraft;

const getCartShipments = (state: AppState) => getCart(state)?.shipments;

export const getBopisShipment = (state: AppState) => getCartShipments(state)?.find(isPickUp);

/** Nothing while the address lacks its street, as one that a wallet has yet to tell in full. */
export function getCartShippingAddress(state: AppState) {
  const address = findHomeShipment(getCartShipments(state))?.address;
  return address?.address1 ? address : undefined;
}

export const getEcoFriendlyShipmentStatus = (state: AppState) =>
  getCartShipments(state)?.find(({ id }) => id === DeliveryOption.Home)?.c_ecoFriendlyShipment;

// Payments

export const getAvailablePayments = (state: AppState) => state.cart.availablePayments.value;
export const getHavePaymentsFailed = (state: AppState) => Boolean(state.cart.availablePayments.error);
const getPayments = (state: AppState) => getCart(state)?.payments;
export const getCartPayments = (state: AppState): NormalizedPayment[] => getPayments(state) ?? NO_ITEMS;
export const getPaymentGitCard = (state: AppState) => getCartPayments(state).find(isGiftCardPayment);

export const getGiftCards = createSelector([getCartPayments], (payments) =>
  payments.filter(isGiftCardPayment),
);

export const getGiftCardsTotal = createSelector([getCartPayments], (payments) =>
  giftCardsTotal({ payments }),
);

const getReportedBalance = (state: AppState) =>
  amountOf(
    getCart(state)?.flash?.find(({ details }) => details?.remainingBalance)?.details?.remainingBalance,
  );

/** What is left to pay beside the gift cards. */
export const getRemainingBalance = createSelector([getReportedBalance, getCurrency], (value, currencyCode) =>
  makeCurrency({ value, currencyCode }),
);

// Notices

export const getRemovedItems = (state: AppState) => state.cart.removedItems;
export const getEditedText = (state: AppState) => state.cart.editedText;

/** What has to be corrected before the bag is ordered. A text is judged once it has been left. */
export function getCartError(state: AppState): string | undefined {
  const { errors, editedText } = state.cart;
  const isInBag = (id: string) => getCartItems(state).some(({ itemId }) => id.startsWith(itemId));
  return Object.entries(errors).find(([id, error]) => error && id !== editedText && isInBag(id))?.[1];
}

/** Whether a gift message could not be saved. */
export const getHasUnsavedMessage = (state: AppState) =>
  getCartItems(state).some(({ itemId }) => state.cart.typed[itemId]?.failure);
