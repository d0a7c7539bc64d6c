/*
 * Keeps plain values in `localStorage` under a prefix for the brand: for `qm`, the key `list` is
 * stored as `qm:storage:list`.
 */
import { scopedKey } from '@/platform/simulator/launchOptions';
import type { KeyValueStore } from './types';

const PREFIX = scopedKey('storage:');

export const storage: KeyValueStore = {
  getItem: async (key) => localStorage.getItem(PREFIX + key),
  setItem: async (key, value) => localStorage.setItem(PREFIX + key, value),
  removeItem: async (key) => localStorage.removeItem(PREFIX + key),
  // Leaves out keys without the prefix and cuts it off the rest, so the names fit `getItem` again.
  getAllKeys: async () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
};
