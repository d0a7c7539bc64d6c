/*
 * Names what can happen to the bag and its payments in the store. The async entries are sets of
 * types for one request, which asyncAction dispatches and the reducer handles together; a caller
 * may mix sets, as catchUpWithBasket does with the `fail` of another. The value entries are
 * dispatched directly, as `type` with the declared `value` beside it.
 */
import type { NormalizedCart } from '@/commerce/records/cart';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';
import type { AvailablePayments, CartState, RemovedItem } from '@/state/types';

const cart = actionTypeGenerator('CART');
const payment = actionTypeGenerator('PAYMENT');

export const cartActions = {
  get: cart.async<NormalizedCart>('GET'),
  add: cart.async<NormalizedCart>('ADD'),
  remove: cart.async<NormalizedCart>('REMOVE'),
  update: cart.async<NormalizedCart>('UPDATE'),
  calculate: cart.async<NormalizedCart>('CALCULATE'),
  check: cart.async<NormalizedCart>('CHECK'),
  addShipping: cart.async<NormalizedCart>('ADD_SHIPPING'),
  promo: cart.async<NormalizedCart>('PROMO'),
  updateShippingAddress: cart.async<NormalizedCart>('UPDATE_SHIPPING_ADDRESS'),
  /** The shopper goes by the bag as it is on screen. */
  seen: cart.value('SEEN'),
  /** Names the bag. */
  ordered: cart.value<string | undefined>('ORDERED'),
  forgetCheck: cart.value('FORGET_CHECK'),
  showRemovedItem: cart.value<RemovedItem[]>('SHOW_REMOVED_ITEM'),
  payments: cart.async<AvailablePayments>('AVAILABLE_PAYMENTS'),
  setAddressDraft: cart.value<CartState['addressDraft']>('SET_ADDRESS_DRAFT'),
  setError: cart.value<CartState['errors']>('SET_GIFT_ERROR'),
  keepTyped: cart.value<CartState['typed']>('KEEP_TYPED_GIFT_TEXTS'),
  editText: cart.value<CartState['editedText']>('EDIT_GIFT_TEXT'),
};

/**
 * These answer with the whole basket, not with a payment, so the reducer stores what add, update
 * and remove bring just as it does a change of lines.
 */
export const paymentActions = {
  add: payment.async<NormalizedCart>('ADD'),
  update: payment.async<NormalizedCart>('UPDATE'),
  remove: payment.async<NormalizedCart>('REMOVE'),
  calculate: payment.async<NormalizedCart>('CALCULATE'),
};
