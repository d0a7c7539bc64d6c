import { Text, type TextProps } from 'react-native';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';

/** A message that screen readers say when it appears or changes. */
export function AlertText({ children, ...props }: TextProps & { children: string | undefined }) {
  useAnnouncement(children);
  return (
    <Text role="alert" {...props}>
      {children}
    </Text>
  );
}
