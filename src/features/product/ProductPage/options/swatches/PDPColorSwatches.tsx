import { Pressable, StyleSheet, View } from 'react-native';
import { DeferredImage } from '@/components/DeferredImage';
import { imgQueryParams } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { type SwatchRowProps, useSwatchRow } from './useSwatchRow';

const TILE_SIZE = 45;
const TILE_MARGIN = 3;
const ROW_PADDING = 15;

export function PDPColorSwatches(props: SwatchRowProps) {
  const { data, selectedColor, swatchesGroupId, onPressSwatch } = props;
  const row = useSwatchRow(props, { size: TILE_SIZE, margin: TILE_MARGIN, padding: ROW_PADDING });

  return (
    <ScrollView {...row} contentContainerStyle={styles.row}>
      {data.map((color) => (
        <Pressable
          key={color.value}
          role="radio"
          aria-label={string(keys.accessibilityLabels.productColor, { value: color.value })}
          aria-checked={color.value === selectedColor}
          onPress={() => onPressSwatch(color, swatchesGroupId)}
          style={[styles.tile, color.value === selectedColor && styles.selectedTile]}
        >
          <View style={styles.swatch}>
            {!!color.swatch && (
              <DeferredImage source={color.swatch + imgQueryParams.swatch} style={StyleSheet.absoluteFill} />
            )}
          </View>
          {!color.available && <View testID="unavailable" style={styles.strike} />}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: ROW_PADDING },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    marginHorizontal: TILE_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.fullTransparent,
  },
  selectedTile: { borderColor: palette.bordersPrimary },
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
