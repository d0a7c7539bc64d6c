import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { CookieJar, type StoredCookie } from './CookieJar';
import { cookieStoreOver } from './cookieStoreOver';
import type { CookieStore } from './types';

interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

let copies: StoredCookie[] = [];

const jar = new CookieJar({
  read: () => copies,
  write: (cookies) => {
    copies = cookies;
  },
});

/** In Expo Go the system's cookie store can be emptied but not read, so the transport keeps copies here. */
export const expoGoCookieStore: CookieStore = {
  ...cookieStoreOver(jar),
  clearAll() {
    jar.clear();
    return new Promise((resolve) =>
      TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(() => resolve()),
    );
  },
};
