import type { TextProps } from 'react-native';
import { useChangeAnnouncement } from '@/foundation/hooks/useChangeAnnouncement';
import { doNothing } from '@/foundation/utils/noop';
import { isIos } from '@/foundation/utils/os';
import { announceShown } from '@/platform/accessibility/announce';
import { BrandText } from './BrandText';

/** A text whose changes screen readers say. iOS has no live regions, so it is told of each change. */
export function LiveText({ children, ...props }: TextProps & { children: string }) {
  useChangeAnnouncement(props['aria-label'] ?? children, isIos ? announceShown : doNothing);
  return (
    <BrandText accessibilityLiveRegion="polite" {...props}>
      {children}
    </BrandText>
  );
}
