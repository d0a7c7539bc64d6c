/*
 * Draws colours as radio buttons in a horizontal row. The width of the row is computed from the
 * measures passed in and decides whether it scrolls. The caller supplies the look and the `Swatch`
 * inside each border, and a press hands back the colour with the id of its group.
 */
import { type ComponentType, useEffect, useRef } from 'react';
import { Pressable, type ScrollView as ScrollViewHandle, StyleSheet, type ViewStyle } from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';
import type { OnPressSwatch } from './types';

export interface SwatchRowProps {
  data: ProductOptionValue[];
  selectedColor?: string;
  swatchesGroupId: string;
  onPressSwatch: OnPressSwatch;
}

interface Look {
  /** The size of a swatch with its border, which has `margin` on each side. */
  size: number;
  margin: number;
  /** At each end of the row. */
  padding: number;
  /**
   * A gap or padding set here is not counted when the row decides whether it overflows.
   */
  rowStyle?: ViewStyle;
  borderStyle: ViewStyle;
  Swatch: ComponentType<ProductOptionValue>;
}

function labelOf({ value, available }: ProductOptionValue): string {
  const label = string(keys.accessibilityLabels.productColor, { value });
  // No swatch is disabled, so an unavailable colour can be pressed and its label has to say so.
  return available ? label : `${label}, ${string(keys.pdp.unavailable)}`;
}

/** A row of colours, which scrolls only when they do not fit, and then brings the chosen one into view. */
export function SwatchRow({
  data,
  selectedColor,
  swatchesGroupId,
  onPressSwatch,
  size,
  margin,
  padding,
  rowStyle,
  borderStyle,
  Swatch,
}: SwatchRowProps & Look) {
  const row = useRef<ScrollViewHandle>(null);
  // With size 40, margin 4 and padding 20, eight swatches take 40 + 48 * 8 = 424 and overflow a
  // screen 390 wide, while seven take 376 and fit.
  const overflows = 2 * padding + (size + 2 * margin) * data.length > SCREEN_WIDTH;
  const selectedIndex = data.findIndex(({ value }) => value === selectedColor);

  // With no chosen colour in the row the index is -1, and the row goes to its start. Margins and
  // padding are left out of the target, so it falls short of the swatch and leaves something
  // before it in view.
  useEffect(() => {
    if (overflows) row.current?.scrollTo({ x: size * Math.max(0, selectedIndex), animated: true });
  }, [overflows, selectedIndex, size]);

  return (
    <ScrollView
      ref={row}
      horizontal
      scrollEnabled={overflows}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[{ paddingHorizontal: padding }, rowStyle]}
    >
      {data.map((color, index) => (
        <Pressable
          key={color.value}
          role="radio"
          aria-label={labelOf(color)}
          aria-checked={index === selectedIndex}
          onPress={() => onPressSwatch(color, swatchesGroupId)}
          style={[
            styles.border,
            { width: size, height: size, marginHorizontal: margin },
            borderStyle,
            index === selectedIndex && styles.selected,
          ]}
        >
          <Swatch {...color} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The border keeps its width when a swatch is chosen, so nothing shifts. `selected` is applied
 * last, so that its colour beats `borderStyle`.
 */
const styles = StyleSheet.create({
  border: { borderWidth: 1, borderColor: palette.fullTransparent },
  selected: { borderColor: palette.bordersPrimary },
});
