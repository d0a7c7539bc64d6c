/*
 * Draws a tile's colour dots and the button that counts the colours left out. It keeps no choice
 * of its own: a press reports the colour's value through colorPress, and the owner sends the
 * choice back as selectedColor. While CellDetailsContext gives a falsy value, only an empty row is
 * drawn in place of the dots.
 */
import { memo, useContext } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import type { ProductOptionValue } from '@/commerce/records/product';
import { CellDetailsContext } from '@/components/CellDetailsContext';
import { DeferredImage } from '@/components/DeferredImage';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const DEFAULT_SWATCH_LIMIT = 4;
/**
 * Is added straight to the end of the swatch's address as its query, so that address should not
 * already have one.
 */
const SWATCH_PRESET = '?$plpSwatch$';

interface ColorSwatchesInnerProps {
  data: ProductOptionValue[];
  colorPress: (colorValue: string) => void;
  onClickPlus: (event: GestureResponderEvent) => void;
  selectedColor?: string;
  /** With 0, the first four are shown and the rest are not counted. */
  swatchLimit?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Also the least height of the row, so an empty row is as tall as one line of dots.
 */
const RING_SIZE = 20;

/** A dot takes the height of a finger, and sideways reaches halfway to the next. */
const FINGER = { top: 12, bottom: 12, left: 3, right: 3 };
/**
 * The count is the last thing in the row, so its touch area can reach further right without
 * covering a dot.
 */
const PLUS_FINGER = { ...FINGER, right: 20 };

/** A tile's first few colours, and a button that counts the rest. */
export const ColorSwatchesInner = memo(function ColorSwatchesInner({
  data,
  colorPress,
  onClickPlus,
  selectedColor,
  swatchLimit = DEFAULT_SWATCH_LIMIT,
  containerStyle,
}: ColorSwatchesInnerProps) {
  // Seven colours with a limit of 4 give four dots and "+ 3". With fewer colours than the limit
  // this is negative, and no button is drawn. A limit of 0 gives no count, and the slice below
  // falls back to four.
  const extra = swatchLimit > 0 ? data.length - swatchLimit : 0;
  // Keyed by place, so that a tile which the list reuses keeps its views.
  const places = [...data.slice(0, swatchLimit || DEFAULT_SWATCH_LIMIT).entries()];
  // They are most of a tile's views.
  if (!useContext(CellDetailsContext)) return <View style={[styles.row, containerStyle]} />;

  // A colour without a swatch picture gets an empty bordered dot. An unavailable colour is only
  // faded and can still be pressed and chosen.
  return (
    <View style={[styles.row, containerStyle]}>
      {places.map(([place, { value, swatch, available }]) => (
        <Pressable
          key={place}
          role="radio"
          aria-label={value}
          aria-checked={value === selectedColor}
          hitSlop={FINGER}
          onPress={() => colorPress(value)}
          style={[styles.ring, value === selectedColor && styles.selected, !available && styles.unavailable]}
        >
          {swatch ? (
            <DeferredImage source={swatch + SWATCH_PRESET} style={styles.dot} />
          ) : (
            <View style={styles.dot} />
          )}
        </Pressable>
      ))}
      {extra > 0 ? (
        <Pressable role="button" hitSlop={PLUS_FINGER} onPress={onClickPlus}>
          <Text style={styles.extra}>{`+ ${extra}`}</Text>
        </Pressable>
      ) : null}
    </View>
  );
});

/**
 * The ring has a transparent border from the start, so selecting a colour changes only the
 * border's colour and the dot does not move.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, minHeight: RING_SIZE },
  ring: {
    width: RING_SIZE,
    height: RING_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: palette.fullTransparent,
  },
  selected: { borderColor: palette.bordersPrimary },
  unavailable: { opacity: 0.5 },
  dot: {
    width: 15,
    height: 15,
    borderRadius: 7.5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.borderLight,
  },
  extra: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 20, color: palette.textPrimary },
});
