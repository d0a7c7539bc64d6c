/*
 * Draws a red error row with a text and, inside it, a link that closes the screen. The limit
 * becomes a price string, the price goes into the translated message, and that message is both
 * shown and passed to the announcement hook.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { useAnnouncement } from '@/foundation/hooks/useAnnouncement';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';

/** Says that the order is worth more than a courier may carry, and leads back to the bag. */
export function SddEligibleError({ sameDayAmountLimit }: { sameDayAmountLimit?: number }) {
  const closeScreen = useCloseScreen();
  const amount = getStringPrice(makeCurrency({ value: sameDayAmountLimit }));
  const message = string(keys.sddNdd.eligibleError.static, { amount });
  // The hook gets the very string that is drawn, so the spoken and the visible wording cannot
  // drift apart. The link's label is not part of it.
  useAnnouncement(message);

  return (
    <View style={styles.row}>
      <Image source={assetsImages.exclamationMarkRed} resizeMode="contain" style={styles.icon} />
      <Text role="alert" style={[checkoutStyles.small, styles.text]}>
        {message}
        <InlineLink onPress={closeScreen}>{string(keys.sddNdd.eligibleError.link)}</InlineLink>
      </Text>
    </View>
  );
}

/**
 * `flex: 1` holds the text to the width left beside the 16-point icon, so a long message wraps
 * instead of running off the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 16, height: 16, marginTop: 1 },
  text: { flex: 1, color: palette.textError },
});
