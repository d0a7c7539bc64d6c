import * as WebBrowser from 'expo-web-browser';
import type { InAppBrowser } from './types';

export const inAppBrowser: InAppBrowser = {
  async open(url) {
    await WebBrowser.openBrowserAsync(url);
  },
  async openAuth(url, redirectUrl, options) {
    const result = await WebBrowser.openAuthSessionAsync(url, redirectUrl, {
      preferEphemeralSession: options?.ephemeralWebSession,
    });
    return result.type === 'success' ? result : { type: 'cancel' };
  },
};
