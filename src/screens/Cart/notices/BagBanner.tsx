/*
 * Gives short notices one look, centred text on a tinted ground, so that OutOfStockNotice and
 * OwedBagNotice need to supply only the words.
 */
import { StyleSheet } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { heightPercentage } from '@/foundation/theme/percentages';
import { Notification } from '@/foundation/toast/Notification';

/** A few words above the bag's lines. */
export const BagBanner = ({ text }: { text: string }) => (
  <Notification containerStyle={styles.banner} textStyle={styles.text}>
    {text}
  </Notification>
);

/**
 * The banner's height is a minimum, so a longer text can make it taller.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: heightPercentage('15%'),
    paddingTop: 20,
    backgroundColor: palette.systemBackgroundHover,
  },
  text: fontStyle('base', { lineHeight: 20, textAlign: 'center' }),
});
