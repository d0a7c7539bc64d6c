import { StyleSheet, Text, View } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';

/** Fills a page that has nothing else to show. */
export function PageNotice({ heading, message }: { heading?: string; message: string }) {
  return (
    <View role="alert" style={styles.page}>
      {!!heading && <Text style={styles.heading}>{heading}</Text>}
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 48,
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
