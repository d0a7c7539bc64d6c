import { Share } from 'react-native';
import { os } from '@/platform/device/device';
import { shareText } from './shareText';
import type { OpenShareSheet } from './types';

export const share: OpenShareSheet = async (content) => {
  const { url, title, message, subject } = content;
  // Android shares text only; iOS would show a link twice if the message were the link too.
  const item =
    os === 'android' || url === undefined
      ? { title, message: shareText(content) }
      : { url, message: message === url ? undefined : message };
  const { action } = await Share.share(item, { subject, dialogTitle: title });
  return action === Share.sharedAction;
};
