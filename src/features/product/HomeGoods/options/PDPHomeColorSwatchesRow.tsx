import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import {
  type SwatchRowProps,
  useSwatchRow,
} from '@/features/product/ProductPage/options/swatches/useSwatchRow';
import { imgQueryParams } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { ScrollView } from '@/platform/scroll/ScrollView';

const RING_SIZE = 75;
const RING_MARGIN = 2;
const ROW_PADDING = 18;

const Swatch = ({ swatch, available }: ProductOptionValue) => (
  <View style={styles.swatch}>
    {!!swatch && <Image source={swatch + imgQueryParams.swatch} style={StyleSheet.absoluteFill} />}
    {!available && (
      <>
        <View testID="unavailable" style={[styles.strike, styles.rising]} />
        <View style={[styles.strike, styles.falling]} />
      </>
    )}
  </View>
);

export function PDPHomeColorSwatchesRow(props: SwatchRowProps) {
  const { data, selectedColor, swatchesGroupId, onPressSwatch } = props;
  const row = useSwatchRow(props, { size: RING_SIZE, margin: RING_MARGIN, padding: ROW_PADDING });

  return (
    <ScrollView {...row} contentContainerStyle={styles.row}>
      {data.map((color) => (
        <Pressable
          key={color.value}
          role="radio"
          aria-label={string(keys.accessibilityLabels.productColor, { value: color.value })}
          aria-checked={color.value === selectedColor}
          onPress={() => onPressSwatch(color, swatchesGroupId)}
          style={[styles.ring, color.value === selectedColor && styles.selectedRing]}
        >
          <Swatch {...color} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: ROW_PADDING },
  ring: {
    width: RING_SIZE,
    height: RING_SIZE,
    marginHorizontal: RING_MARGIN,
    padding: 5,
    borderRadius: RING_SIZE / 2,
    borderWidth: 1,
    borderColor: palette.fullTransparent,
  },
  selectedRing: { borderColor: palette.bordersPrimary },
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
