import type { ImageSource } from '@/commerce/records/engagement';
import { env } from '@/framework/env/env';

/** Editors upload to the content host; the app reads the same files from the asset host. */
export function cdnSwapString(address: string): string {
  const { contentHost, assetHost } = env.app.engagementImages;
  return contentHost && assetHost ? address.replace(contentHost, assetHost) : address;
}

export const cdnSwap = (source?: ImageSource | null): { uri: string } | undefined =>
  source?.uri ? { uri: cdnSwapString(source.uri) } : undefined;
