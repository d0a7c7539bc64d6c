import { StyleSheet, Text, View } from 'react-native';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { RetryButton } from './RetryButton';

interface PageNoticeProps {
  heading?: string;
  message: string;
  onRetry?: () => void;
}

/** Fills a page that has nothing else to show. */
export function PageNotice({ heading = '', message, onRetry }: PageNoticeProps) {
  useAnnouncement(`${heading} ${message}`.trim());

  return (
    <View role="alert" style={styles.page}>
      {!!heading && <Text style={styles.heading}>{heading}</Text>}
      <Text style={styles.message}>{message}</Text>
      {onRetry && <RetryButton onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 48,
    paddingVertical: 24,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  heading: fontStyle('large', { textAlign: 'center' }),
  message: fontStyle('base', {
    lineHeight: 20,
    fontWeight: '400',
    textAlign: 'center',
    color: palette.textSecondary,
  }),
});
