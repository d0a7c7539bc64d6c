/*
 * Simulates the install referrer with a fixed campaign string, recording each call. Both the
 * connection result and the referrer can be replaced by staged answers.
 */
import { os } from '@/platform/device/device';
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import { GPCampaignConnectionResult, type InstallReferrer } from './types';

const { Success, NotSupported } = GPCampaignConnectionResult;

export const GPCampaignModule = recordingSdk<InstallReferrer>('installReferrer', {
  // Without a staged answer, only Android connects successfully.
  startConnection: async () =>
    vendorAnswer('installReferrer', 'startConnection', os === 'android' ? Success : NotSupported),
  getInstallReferrerData: async () =>
    vendorAnswer('installReferrer', 'getInstallReferrerData', {
      referrerUrl: 'utm_source=sandbox&utm_medium=organic',
    }),
  async getTrackerData() {},
  closeConnection() {},
});
