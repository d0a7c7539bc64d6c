import type { TextProps } from 'react-native';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { announce } from '@/platform/accessibility/announce';
import { BalancedText } from '@/platform/text/BalancedText';

/** The heading of what a press has brought onto the same screen, where a screen reader would stay at what was pressed. */
export function ArrivingHeading({ children, ...props }: TextProps & { children: string }) {
  useAnnouncement(children, announce);
  return (
    <BalancedText role="heading" {...props}>
      {children}
    </BalancedText>
  );
}
