import { isAvailableAsync, requestReview } from 'expo-store-review';
import { os } from '@/platform/device/device';
import { linking } from '@/platform/linking/linking';

/** Asks for a rating: inside the app where iOS can, and otherwise on the app's page in its store. */
export async function rateApp(storeAppId: string): Promise<void> {
  if (os === 'android') return linking.openURL(`market://details?id=${storeAppId}`);
  if (await isAvailableAsync()) return requestReview();
  return linking.openURL(`itms-apps://apps.apple.com/app/id${storeAppId}?action=write-review`);
}
