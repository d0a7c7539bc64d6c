/*
 * Defines the actions through which the account state changes. The asynchronous ones have start,
 * done and fail types, which callers dispatch by hand or through asyncAction, and accountReducer
 * is keyed by the same objects. The type argument is the value that a success brings to the
 * reducer.
 */
import type { SavedAddress } from '@/commerce/records/address';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { OrderDetail } from '@/commerce/records/orderHistory';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import type { OrderHistoryPage } from '@/commerce/types';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

const types = actionTypeGenerator('ACCOUNT');

/**
 * saveAddress, updateAddress and deleteAddress have no handler in accountReducer: the changed list
 * reaches the state through fetchSavedAddresses, which the address functions run again after a
 * change.
 */
export const accountActions = {
  login: types.async('LOGIN'),
  /** Empties every slice of what is the member's. */
  logout: types.value('LOGOUT'),
  fetchAccount: types.async<CustomerAccount>('FETCH_ACCOUNT'),
  editAccount: types.async<CustomerAccount>('EDIT_ACCOUNT'),
  fetchSavedAddresses: types.async<SavedAddress[]>('FETCH_ADDRESSES'),
  fetchSavedPayments: types.async<SavedPaymentMethod[]>('FETCH_PAYMENTS'),
  updatePassword: types.async<boolean>('UPDATE_PASSWORD'),
  addSavedPayment: types.async<unknown>('ADD_PAYMENT'),
  deleteSavedPayment: types.async<unknown>('DELETE_PAYMENT'),
  makeDefaultPayment: types.async<unknown>('MAKE_DEFAULT_PAYMENT'),
  saveAddress: types.async<unknown>('ADD_ADDRESSES'),
  updateAddress: types.async<unknown>('UPDATE_ADDRESS'),
  deleteAddress: types.async<unknown>('DELETE_ADDRESS'),
  fetchOrders: types.async<OrderHistoryPage>('FETCH_ORDERS'),
  fetchMoreOrders: types.async<OrderHistoryPage>('FETCH_MORE_ORDERS'),
  fetchOrder: types.async<OrderDetail | undefined>('FETCH_ORDER'),
};
