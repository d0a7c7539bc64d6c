import { Image as ImageCache } from 'expo-image';
import { Image, Share } from 'react-native';
import { os } from '@/platform/device/device';
import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { recordFailure } from '@/platform/failures/recordFailure';
import { shareText } from './shareText';
import type { LinkPreview, OpenShareSheet, ShareContent } from './types';

/** The sheet reads pictures from files only, and this one has mostly been on the screen before. */
async function findFile(image: string): Promise<string | undefined> {
  const path = await ImageCache.getCachePathAsync(image).catch(recordFailure);
  return path ? `file://${path}` : undefined;
}

/** React Native's own sheet cannot be told what to show for a link. */
async function shareWithPreview(
  url: string,
  { placeholder, icon, image }: LinkPreview,
  { title, subject }: ShareContent,
): Promise<boolean> {
  // Loaded on demand: the package throws as it loads wherever its native side is missing.
  const { default: sheet } = await import('react-native-share');
  const iconFile = Image.resolveAssetSource(icon).uri;
  const imageFile = (image && (await findFile(image))) || iconFile;
  const { success } = await sheet.open({
    failOnCancel: false,
    activityItemSources: [
      {
        placeholderItem: { type: 'url', content: placeholder },
        item: { default: { type: 'url', content: url } },
        subject: { default: subject ?? '' },
        thumbnailImage: { default: imageFile },
        linkMetadata: { title, icon: iconFile, image: imageFile, originalUrl: url },
      },
    ],
  });
  return success;
}

export const share: OpenShareSheet = async (content) => {
  const { url, title, message, subject, preview } = content;
  if (os === 'ios' && !isExpoGo && url && preview) return shareWithPreview(url, preview, content);
  // Android shares text only; iOS would show a link twice if the message were the link too.
  const item =
    os === 'android' || url === undefined
      ? { title, message: shareText(content) }
      : { url, message: message === url ? undefined : message };
  const { action } = await Share.share(item, { subject, dialogTitle: title });
  return action === Share.sharedAction;
};
