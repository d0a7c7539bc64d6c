import { GPCampaignModule } from '@/platform/vendors/installReferrer/GPCampaignModule';
import { GPCampaignConnectionResult } from '@/platform/vendors/installReferrer/types';

/** Hands the campaign link that led to the install to Android's campaign tracker. */
export async function reportInstallReferrer(): Promise<void> {
  const status = await GPCampaignModule.startConnection();
  try {
    if (status !== GPCampaignConnectionResult.Success) return;
    const { referrerUrl } = await GPCampaignModule.getInstallReferrerData();
    await GPCampaignModule.getTrackerData(referrerUrl);
  } finally {
    GPCampaignModule.closeConnection();
  }
}
