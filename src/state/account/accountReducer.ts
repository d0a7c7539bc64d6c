import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import type { OrderHistoryPage } from '@/commerce/types';
import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
import { persistentError, persistentLoading } from '@/state/async/handlers';
import { mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { Account, AccountState } from '@/state/types';
import { accountActions } from './accountActions';

/** The saved addresses and cards have reads of their own, which a record of the same customer does not undo. */
function withCustomer(state: AccountState, { value }: { value: CustomerAccount }): AccountState {
  const before = state.data?.value;
  const held = before?.customerId === value.customerId ? before : undefined;
  return {
    ...state,
    readError: undefined,
    data: successAPIResult({
      ...held,
      ...value,
      addresses: value.addresses ?? held?.addresses,
      paymentInstruments: held?.paymentInstruments,
    }),
  };
}

function withFields(state: AccountState, fields: Partial<Account>): AccountState {
  const held = state.data?.value;
  return { ...state, data: { loading: false, value: held && { ...held, ...fields } } };
}

/** How many orders a page of the history has. One with fewer is the last. */
const FULL_PAGE = 5;

/** A page that was asked for before a reload can overlap the orders held since. */
const withFurtherOrders = ({ orders }: AccountState, further: OrderSummary[]) =>
  orders?.value && uniqBy([...orders.value, ...further], ({ orderId }) => orderId);

function withOrders(
  state: AccountState,
  orders: OrderSummary[] | undefined,
  page: OrderHistoryPage,
): AccountState {
  const { lastOrderHeaderKey, numRecords } = page;
  return {
    ...state,
    orders: {
      loading: false,
      value: orders,
      lastOrderHeaderKey: page.orders.length < FULL_PAGE ? undefined : lastOrderHeaderKey,
      numRecords: numRecords === undefined ? undefined : Number(numRecords),
    },
  };
}

/**
 * A reload reads only the first page. Those after it stay, and so does the way on from there. No order leaves the history: those
 * before it were placed while the answer was on its way.
 */
function withFirstPage(state: AccountState, page: OrderHistoryPage): AccountState {
  const { value: held = [], lastOrderHeaderKey } = state.orders ?? {};
  const placeOf = (order?: OrderSummary) => held.findIndex(({ orderId }) => orderId === order?.orderId);
  const first = page.orders.length > 0 ? placeOf(page.orders[0]) : held.length;
  const last = placeOf(page.orders.at(-1));
  const orders = [...held.slice(0, Math.max(0, first)), ...page.orders];
  if (last < 0 || held.length <= orders.length) return withOrders(state, orders, page);
  return withOrders(state, [...orders, ...held.slice(last + 1)], { ...page, lastOrderHeaderKey });
}

export const accountReducer = mapReducersArray<AccountState>(
  [
    [accountActions.login.fail, persistentError('data')],
    on(accountActions.logout, () => ({})),
    persistentAsyncReducer(accountActions.fetchAccount, 'data', {
      success: withCustomer,
      error: (state, { error }) => ({ ...state, readError: error }),
    }),
    persistentAsyncReducer(accountActions.editAccount, 'data', { success: withCustomer }),
    persistentAsyncReducer(accountActions.fetchSavedAddresses, 'data', {
      success: (state, { value }) => withFields(state, { addresses: value }),
    }),
    persistentAsyncReducer(accountActions.fetchSavedPayments, 'data', {
      success: (state, { value }) => withFields(state, { paymentInstruments: value }),
    }),
    persistentAsyncReducer(accountActions.addSavedPayment, 'data', {
      success: (state) => withFields(state, {}),
    }),
    [accountActions.makeDefaultPayment.start, persistentLoading('data')],
    [accountActions.makeDefaultPayment.fail, persistentError('data')],

    persistentAsyncReducer(accountActions.fetchOrders, 'orders', {
      success: (state, { value: page }) => withFirstPage(state, page),
    }),
    persistentAsyncReducer(accountActions.fetchMoreOrders, 'orders', {
      success: (state, { value: page }) => withOrders(state, withFurtherOrders(state, page.orders), page),
    }),
    persistentAsyncReducer(accountActions.fetchOrder, 'order'),
  ],
  { data: emptyAPIResult(), orders: emptyAPIResult() },
);
