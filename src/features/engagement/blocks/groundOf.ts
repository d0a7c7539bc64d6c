import type { ColorValue } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { isPale } from '@/foundation/theme/isPale';
import { palette } from '@/foundation/theme/palette';

const hasPaleWords = (blocks?: InboxBlock[]): boolean =>
  recordsOf(blocks).some(
    ({ private_type, textStyle, items }) =>
      (private_type === 'Text' && isPale(textStyle?.color)) || hasPaleWords(items),
  );

/** What the words over a picture or a film are read on until that shows, and when it is missing. */
export const groundOf = (words?: InboxBlock[]): { backgroundColor: ColorValue } | undefined =>
  hasPaleWords(words) ? { backgroundColor: palette.pictureGround } : undefined;
