import { isAvailableAsync, requestReview } from 'expo-store-review';
import { os } from '@/platform/device/device';
import { linking } from '@/platform/linking/linking';
import { storage } from '@/platform/storage/storage';

const KEY = 'askedForRating';

/**
 * Asks for a rating: the first time inside the app where iOS can, and otherwise on the app's page in its store. iOS shows its
 * own sheet three times a year at most, and doesn't tell when it shows none.
 */
export async function rateApp(storeAppId: string): Promise<void> {
  if (os === 'android') return linking.openURL(`market://details?id=${storeAppId}`);
  if (!(await storage.getItem(KEY)) && (await isAvailableAsync())) {
    await storage.setItem(KEY, 'true');
    return requestReview();
  }
  return linking.openURL(`itms-apps://apps.apple.com/app/id${storeAppId}?action=write-review`);
}
