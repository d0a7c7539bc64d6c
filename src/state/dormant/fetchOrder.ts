/*
 * Starts the request for one order and leaves it to the shared async action to report the outcome
 * under the account's action types.
 */
import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { accountActions } from '@/state/account/accountActions';
import { asyncAction } from '@/state/async/asyncAction';

export function fetchOrder(dispatch: Dispatch, orderNumber: string, customerNumber?: string) {
  const detail = commerceDataSource.fetchOrder(orderNumber, customerNumber);
  return asyncAction(detail, accountActions.fetchOrder, dispatch);
}
