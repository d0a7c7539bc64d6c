import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { expoGoCookieStore } from './expoGoCookieStore';
import type { CookieStore } from './types';

// Loaded on demand: the package throws as it loads wherever its native side is missing.
const manager = async () => (await import('@preeternal/react-native-cookie-manager')).default;

const iosStore = (useWebKit = false) => ({ iosCookieStore: useWebKit ? 'webKit' : 'foundation' }) as const;

const systemCookieStore: CookieStore = {
  get: async (url, useWebKit) => (await manager()).getAsArray(url, iosStore(useWebKit)),
  getAll: async (useWebKit) => (await manager()).getAllAsArray(iosStore(useWebKit)),
  async setFromResponse(url, setCookie) {
    await (await manager()).setFromResponse(url, setCookie);
  },
  async clearAll() {
    await (await manager()).clearAllStores();
  },
};

export const cookieStore: CookieStore = isExpoGo ? expoGoCookieStore : systemCookieStore;
