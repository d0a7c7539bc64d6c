import * as WebBrowser from 'expo-web-browser';
import { os } from '@/platform/device/device';
import type { InAppBrowser } from './types';

export const inAppBrowser: InAppBrowser = {
  async open(url) {
    // Android hands the shop's own addresses back to the app, unless the browser is named.
    const browsers = os === 'android' ? await WebBrowser.getCustomTabsSupportingBrowsersAsync() : undefined;
    await WebBrowser.openBrowserAsync(url, { browserPackage: browsers?.preferredBrowserPackage });
  },
  async openAuth(url, redirectUrl, options) {
    const result = await WebBrowser.openAuthSessionAsync(url, redirectUrl, {
      preferEphemeralSession: options?.ephemeralWebSession,
    });
    return result.type === 'success' ? result : { type: 'cancel' };
  },
  closeAuth: () => WebBrowser.dismissAuthSession(),
};
