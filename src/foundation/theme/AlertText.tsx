import type { TextProps } from 'react-native';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { BalancedText } from '@/platform/text/BalancedText';

/** A message that screen readers say when it appears or changes. */
export function AlertText({ children, ...props }: TextProps & { children: string | undefined }) {
  useAnnouncement(children);
  return (
    <BalancedText role="alert" {...props}>
      {children}
    </BalancedText>
  );
}
