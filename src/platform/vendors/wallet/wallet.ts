import { os } from '@/platform/device/device';
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import { SandboxPaymentRequest } from './sandboxSheet/SandboxPaymentRequest';
import type { Wallet } from './types';

/** A wallet with a made-up card, whose sheet is drawn by the app. */
export const wallet = recordingSdk<Wallet>('wallet', {
  isAvailable: os === 'ios',
  canMakePaymentsUsingNetworks: async () => vendorAnswer('wallet', 'canMakePaymentsUsingNetworks', true),
  createPaymentRequest: (_methods, details, options) =>
    new SandboxPaymentRequest(details, options, async (session) =>
      (await import('./sandboxSheet/presentSheet')).presentSheet(session),
    ),
});
