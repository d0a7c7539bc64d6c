import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { BalancedText } from '@/platform/text/BalancedText';
import { RetryButton } from './RetryButton';

interface PageNoticeProps {
  heading?: string;
  message: string;
  onRetry?: () => void;
  /** The colour of the words, on a dark page. */
  color?: string;
}

/** Fills a page that has nothing else to show. */
export function PageNotice({ heading = '', message, onRetry, color = palette.textPrimary }: PageNoticeProps) {
  useAnnouncement(`${heading} ${message}`.trim());

  return (
    <View role="alert" style={styles.page}>
      {!!heading && <BalancedText style={[styles.heading, { color }]}>{heading}</BalancedText>}
      <BalancedText style={[styles.message, { color }]}>{message}</BalancedText>
      {onRetry && <RetryButton onPress={onRetry} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 24,
  },
  heading: fontStyle('large', { textAlign: 'center' }),
  // Two even lines are easier to read than one and a word.
  message: fontStyle('base', { maxWidth: 220, lineHeight: 20, fontWeight: '400', textAlign: 'center' }),
});
