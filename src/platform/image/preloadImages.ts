import { Image } from 'expo-image';

/** Fetches pictures into the cache that `Image` draws from. */
export async function preloadImages(urls: string[]): Promise<void> {
  await Image.prefetch(urls);
}
