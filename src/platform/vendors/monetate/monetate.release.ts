/*
 * Creates a client that drops added events, while reporting and fetching decisions reject as
 * unavailable.
 */
import { ignored, unavailable } from '@/platform/vendors/unlinked';
import type { MonetateAccount, MonetateClient, MonetateUser } from './types';

export function createMonetateClient(_account: MonetateAccount, _user: MonetateUser): MonetateClient {
  return { report: unavailable('Monetate'), addEvent: ignored, getActionsData: unavailable('Monetate') };
}
