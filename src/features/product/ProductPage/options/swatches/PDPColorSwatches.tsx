/*
 * Draws colour tiles by giving `SwatchRow` fixed measurements and a renderer for a single option
 * value.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import { DeferredImage } from '@/components/DeferredImage';
import { imgQueryParams } from '@/foundation/constants/images';
import { palette } from '@/foundation/theme/palette';
import { SwatchRow, type SwatchRowProps } from './SwatchRow';

/**
 * A colour without an image shows the plain background. The strike lies outside the swatch view,
 * whose hidden overflow would otherwise apply to it.
 */
const Swatch = ({ swatch, available }: ProductOptionValue) => (
  <>
    <View style={styles.swatch}>
      {!!swatch && <DeferredImage source={swatch + imgQueryParams.swatch} style={StyleSheet.absoluteFill} />}
    </View>
    {!available && <View testID="unavailable" style={styles.strike} />}
  </>
);

/**
 * The fixed values follow the spread, so they win over the same props from a caller.
 */
export const PDPColorSwatches = (props: SwatchRowProps) => (
  <SwatchRow {...props} size={45} margin={3} padding={15} borderStyle={styles.tile} Swatch={Swatch} />
);

/**
 * The strike, 46 long and turned by 45 degrees, spans about 32.5 each way, inside the 39 square.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  swatch: {
    width: 39,
    height: 39,
    borderRadius: 6,
    overflow: 'hidden',
    // Keeps a white swatch apart from the page.
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.borderTertiary,
    backgroundColor: palette.imageBackground,
  },
  strike: {
    position: 'absolute',
    width: 1,
    height: 46,
    backgroundColor: palette.borderLight,
    transform: [{ rotate: '45deg' }],
  },
});
