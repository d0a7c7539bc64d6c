/*
 * Stands in for the wallet with one that reports no support and throws on a payment request.
 */
import { VendorUnavailableError } from '@/platform/vendors/unlinked';
import type { Wallet } from './types';

export const wallet: Wallet = {
  isAvailable: false,
  canMakePaymentsUsingNetworks: async () => false,
  createPaymentRequest() {
    throw new VendorUnavailableError('Apple Pay');
  },
};
