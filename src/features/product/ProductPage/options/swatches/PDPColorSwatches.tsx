import { useEffect, useRef, useState } from 'react';
import { type ScrollView as BaseScrollView, Pressable, StyleSheet, View } from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import { imgQueryParams } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { ScrollView } from '@/platform/scroll/ScrollView';
import type { OnPressSwatch } from './types';

const TILE_SIZE = 45;
const TILE_MARGIN = 3;
const ROW_PADDING = 15;

interface Props {
  data: ProductOptionValue[];
  selectedColor?: string;
  swatchesGroupId: string;
  onPressSwatch: OnPressSwatch;
}

export function PDPColorSwatches({ data, selectedColor, swatchesGroupId, onPressSwatch }: Props) {
  const row = useRef<BaseScrollView>(null);
  const [rowWidth, setRowWidth] = useState(0);
  const overflows = rowWidth > 0 && 2 * ROW_PADDING + (TILE_SIZE + 2 * TILE_MARGIN) * data.length > rowWidth;
  const selectedIndex = data.findIndex(({ value }) => value === selectedColor);

  useEffect(() => {
    if (overflows) row.current?.scrollTo({ x: TILE_SIZE * Math.max(0, selectedIndex), animated: true });
  }, [overflows, selectedIndex]);

  return (
    <ScrollView
      ref={row}
      horizontal
      scrollEnabled={overflows}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
      contentContainerStyle={styles.row}
    >
      {data.map((color, index) => (
        <Pressable
          key={color.value}
          role="radio"
          aria-label={string(keys.accessibilityLabels.productColor, { value: color.value })}
          aria-checked={index === selectedIndex}
          onPress={() => onPressSwatch(color, swatchesGroupId)}
          style={[styles.tile, index === selectedIndex && styles.selectedTile]}
        >
          <View style={styles.swatch}>
            {!!color.swatch && (
              <Image source={color.swatch + imgQueryParams.swatch} style={StyleSheet.absoluteFill} />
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
