import { storage } from '@/platform/storage/storage';
import { type Location, stringifyLocation } from './location';

export const DEV_KEEP_SCREEN = 'devKeepPage';
export const LAST_SCREEN_KEY = 'lastScreen';

export const keepsScreen = async () => (await storage.getItem(DEV_KEEP_SCREEN)) === 'true';

/** Remembers the location for a developer who wants to come back to it after a reload. */
export async function keepScreen(location: Location): Promise<void> {
  if (await keepsScreen())
    await storage.setItem(LAST_SCREEN_KEY, JSON.stringify(stringifyLocation(location)));
}

export async function getKeptScreen(): Promise<string | undefined> {
  const stored = (await keepsScreen()) ? await storage.getItem(LAST_SCREEN_KEY) : undefined;
  const path: unknown = stored ? JSON.parse(stored) : undefined;
  return typeof path === 'string' ? path : undefined;
}
