import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { expoGoCookieStore } from './expoGoCookieStore';
import type { Cookie, CookieStore } from './types';

// Loaded on demand: the package throws as it loads wherever its native side is missing.
const manager = async () => (await import('@preeternal/react-native-cookie-manager')).default;

const iosStore = (useWebKit = false) => ({ iosCookieStore: useWebKit ? 'webKit' : 'foundation' }) as const;

/** A cookie without a name says nothing. */
const parseHeader = (header: string): Cookie[] =>
  header.split(/; */).flatMap((pair) => {
    const end = pair.indexOf('=');
    return end > 0 ? [{ name: pair.slice(0, end), value: pair.slice(end + 1) }] : [];
  });

const systemCookieStore: CookieStore = {
  // As one header: on Android, a single cookie of an odd form makes the package's list of them fail.
  get: async (url, useWebKit) =>
    parseHeader(await (await manager()).getCookieHeader(url, iosStore(useWebKit))),
  getAll: async (useWebKit) => (await manager()).getAllAsArray(iosStore(useWebKit)),
  async setFromResponse(url, setCookie) {
    await (await manager()).setFromResponse(url, setCookie);
  },
  async clearAll() {
    await (await manager()).clearAllStores();
  },
};

export const cookieStore: CookieStore = isExpoGo ? expoGoCookieStore : systemCookieStore;
