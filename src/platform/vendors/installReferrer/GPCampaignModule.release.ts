/*
 * Reports the install referrer as unsupported on connecting; both data calls reject, and closing
 * the connection does nothing.
 */
import { ignored, unavailable } from '@/platform/vendors/unlinked';
import { GPCampaignConnectionResult, type InstallReferrer } from './types';

const refuse = unavailable('The campaign tracker');

export const GPCampaignModule: InstallReferrer = {
  startConnection: async () => GPCampaignConnectionResult.NotSupported,
  getInstallReferrerData: refuse,
  getTrackerData: refuse,
  closeConnection: ignored,
};
