/*
 * Draws a tinted row with a short text about paying by card and the card logos beside it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { CHECKOUT_BUTTON_INDENT } from './buttonStyles';

/**
 * Each key serves both as the React key and as the name a screen reader speaks. The order here is
 * the order on screen.
 */
const CARDS = {
  Mastercard: assetsImages.masterCard,
  'American Express': assetsImages.amexCard,
  Visa: assetsImages.visaCard,
  Discover: assetsImages.discoverCard,
};

export const CreditCardsHint = () => (
  <View style={styles.row}>
    <Text style={styles.text}>{string(keys.cart.creditCardsPayment)}</Text>
    {Object.entries(CARDS).map(([name, source]) => (
      <Image
        key={name}
        source={source}
        accessible
        role="img"
        aria-label={name}
        resizeMode="contain"
        style={styles.logo}
      />
    ))}
  </View>
);

/**
 * Four logos and four gaps take 4 × 25 + 4 × 5 = 120 points; with flex 1 the text wraps in what is
 * left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginBottom: CHECKOUT_BUTTON_INDENT,
    padding: 12,
    borderRadius: 6,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  text: fontStyle('small', { flex: 1, fontSize: textSize.label, lineHeight: 16 }),
  logo: { width: 25, height: 16 },
});
