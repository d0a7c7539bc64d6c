/*
 * Adapts the native cookie manager to the app's cookie store interface.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';
import type { CookieStore } from './types';

/**
 * iOS has separate stores for web views and for the app's own requests; without the flag the
 * latter is read.
 */
const iosStore = (useWebKit = false) => ({ iosCookieStore: useWebKit ? 'webKit' : 'foundation' }) as const;

export const cookieStore: CookieStore = {
  get: (url, useWebKit) => CookieManager.getAsArray(url, iosStore(useWebKit)),
  getAll: (useWebKit) => CookieManager.getAllAsArray(iosStore(useWebKit)),
  async setFromResponse(url, setCookie) {
    await CookieManager.setFromResponse(url, setCookie);
  },
  async clearAll() {
    await CookieManager.clearAllStores();
  },
};
