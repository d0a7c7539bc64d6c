/*
 * Creates a client that records its calls and sends nothing. Creation is logged with the account
 * and user.
 */
import { noop } from 'es-toolkit/function/noop';
import { recordCall, recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import type { MonetateAccount, MonetateClient, MonetateUser } from './types';

export function createMonetateClient(account: MonetateAccount, user: MonetateUser): MonetateClient {
  recordCall('monetate', 'createClient', account, user);
  return recordingSdk<MonetateClient>('monetate', {
    report: async () => vendorAnswer('monetate', 'report', undefined),
    addEvent: noop,
    // The usual answer is an empty list, meaning no decisions; tests can stage others.
    getActionsData: async () => vendorAnswer('monetate', 'getActionsData', []),
  });
}
