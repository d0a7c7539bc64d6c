import type { OS } from './types';

/** The two phones that stand in where there is no real one. */
export const simulatedPhones = {
  ios: {
    osVersion: '17.5',
    apiLevel: 0,
    model: 'iPhone 14',
    userAgent:
      'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
    insets: { top: 47, right: 0, bottom: 34, left: 0 },
  },
  android: {
    osVersion: '34',
    apiLevel: 34,
    model: 'Pixel 7',
    userAgent:
      'Mozilla/5.0 (Linux; Android 14; Pixel 7; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/120.0.0.0 Mobile Safari/537.36',
    insets: { top: 24, right: 0, bottom: 0, left: 0 },
  },
} satisfies Record<OS, object>;
