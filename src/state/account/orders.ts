/*
 * Loads the order history into the store page by page. A press can request the first page ahead:
 * the request is parked in a module variable, and the next `fetchOrders` takes it if it is for the
 * same customer number, or else sends its own. Later pages need the paging key that came with the
 * earlier ones.
 */
import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { OrderHistoryPage } from '@/commerce/types';
import { handOver } from '@/foundation/utils/handOver';
import { doNothing } from '@/foundation/utils/noop';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { asyncAction } from '@/state/async/asyncAction';
import { accountActions } from './accountActions';

let takeOrders:
  | ReturnType<typeof handOver<{ customerNumber: string; page: Promise<OrderHistoryPage> }>>
  | undefined;

/** For a press that opens the order history: that page's own reload takes this answer, and so need not wait for its drawing. */
export function askForOrdersAhead(customerNumber: string): void {
  const page = commerceDataSource.fetchOrders(customerNumber);
  // The request may fail before anybody has taken it, which would count as an unhandled rejection.
  // `page` itself still rejects for whoever awaits it later.
  page.catch(doNothing);
  takeOrders = handOver({ customerNumber, page });
}

function fetchFirstPage(customerNumber?: string): Promise<OrderHistoryPage> {
  const asked = takeOrders?.();
  return asked && asked.customerNumber === customerNumber
    ? asked.page
    : commerceDataSource.fetchOrders(customerNumber);
}

/** Loads the first page of the order history. */
export async function fetchOrders(
  dispatch: Dispatch,
  customerNumber?: string,
  showLoading = false,
): Promise<void> {
  const measurement = Dynatrace.enterAutoAction('Account');
  try {
    const page = fetchFirstPage(customerNumber);
    // Silent unless the caller asks for loading: no start action is sent, but the value or the
    // failure is still reported.
    await asyncAction(page, accountActions.fetchOrders, dispatch, { silent: !showLoading });
  } finally {
    measurement.leaveAction();
  }
}

export async function fetchMoreOrders(
  dispatch: Dispatch,
  customerNumber?: string,
  pagingKey?: string,
): Promise<void> {
  // Without a key this would fetch the first page again, so nothing is requested or dispatched.
  if (!pagingKey) return;
  const page = commerceDataSource.fetchOrders(customerNumber, pagingKey);
  await asyncAction(page, accountActions.fetchMoreOrders, dispatch);
}
