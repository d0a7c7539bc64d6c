import type { OS } from '@/platform/device/types';

const query = new URLSearchParams(window.location.search);

/** Which app the browser starts, and on which phone. Browser only. */
export const launchOptions: { brand: 'qm' | 'tamsel'; os: OS; link: string | undefined; intro: boolean } = {
  brand: query.get('brand') === 'tamsel' ? 'tamsel' : 'qm',
  os: query.get('os') === 'android' ? 'android' : 'ios',
  link: query.get('link') || undefined,
  /** `intro=off` goes straight to the For You tab, without its splash. */
  intro: query.get('intro') !== 'off',
};

/** The two brands are two installed apps, so nothing that one stores is seen by the other. */
export const scopedKey = (key: string) => `${launchOptions.brand}:${key}`;
