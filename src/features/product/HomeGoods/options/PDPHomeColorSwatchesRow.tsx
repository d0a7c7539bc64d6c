/*
 * Gives the general swatch row the look of home goods: large round fabric samples in a ring,
 * crossed out when sold out. Selection and presses stay with SwatchRow, which gets its data from
 * the caller and the drawing from here.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import { SwatchRow, type SwatchRowProps } from '@/features/product/ProductPage/options/swatches/SwatchRow';
import { imgQueryParams } from '@/foundation/constants/images';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';

const RING_SIZE = 75;

/**
 * A value without an image still shows as a plain disc in the background colour. The test ID sits
 * on one of the two bars, so a sold-out swatch counts once in a test.
 */
const Swatch = ({ swatch, available }: ProductOptionValue) => (
  <View style={styles.swatch}>
    {/* The swatch preset would be too coarse at this size. */}
    {!!swatch && <Image source={swatch + imgQueryParams.lifestyle} style={StyleSheet.absoluteFill} />}
    {!available && (
      <>
        <View testID="unavailable" style={[styles.strike, styles.rising]} />
        <View style={[styles.strike, styles.falling]} />
      </>
    )}
  </View>
);

/**
 * The caller's props are spread first, so the measures and styles set here cannot be overridden.
 */
export const PDPHomeColorSwatchesRow = (props: SwatchRowProps) => (
  <SwatchRow
    {...props}
    size={RING_SIZE}
    margin={2}
    padding={18}
    rowStyle={styles.row}
    borderStyle={styles.ring}
    Swatch={Swatch}
  />
);

/**
 * The strikes are thin upright bars, centred by the swatch and turned 45 degrees either way to
 * form a cross; the hidden overflow trims them to the circle.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center' },
  ring: { padding: 5, borderRadius: RING_SIZE / 2 },
  swatch: {
    flex: 1,
    alignItems: 'center',
    borderRadius: RING_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: palette.imageBackground,
  },
  strike: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 3,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  rising: { transform: [{ rotate: '45deg' }] },
  falling: { transform: [{ rotate: '-45deg' }] },
});
