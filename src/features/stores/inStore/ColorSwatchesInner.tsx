/*
 * Draws a row of round colour swatches of which one can be marked as selected, with an optional
 * count of those left out. The parent owns the selection: a press only calls colorPress, and the
 * ring moves when selectedColor comes back changed. ColorSwatchesInner decides how many swatches
 * to show and passes its props on to each Swatch, which works out its own state from them. Being
 * memoised, the row renders again only when a prop changes by reference, so styles or callbacks
 * made anew on each render undo that.
 */
import { memo } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { storeStyles } from '@/features/stores/storeStyles';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { Image } from '@/platform/image/Image';

const DEFAULT_LIMIT = 5;

interface ColorSwatch {
  /**
   * Serves as the React key, the spoken label and the value compared with selectedColor, so it has
   * to be unique within data.
   */
  value: string;
  swatch?: string | { uri: string };
  /**
   * Only an explicit false counts as unavailable; a swatch without this field can be pressed.
   */
  available?: boolean;
}

interface Props {
  data: ColorSwatch[];
  selectedColor?: string;
  /**
   * Receives the whole swatch and not just its value. It is not called for an unavailable one,
   * whose button is disabled.
   */
  colorPress?: (swatch: ColorSwatch) => void;
  /**
   * Has an effect only together with onClickPlus; without that the row wraps and shows every
   * colour.
   */
  swatchLimit?: number;
  /** With it, the row keeps to one line and to its limit, and counts the rest. */
  onClickPlus?: () => void;
  showColorTitle?: boolean;
  noSpace?: boolean;
  buttonSizes?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  colorSwatchesWrapperStyle?: StyleProp<ViewStyle>;
  singleColorWrapper?: StyleProp<ViewStyle>;
  activeColorBorderProps?: StyleProp<ViewStyle>;
  nonAvailableBackground?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
  seeMoreButtonTextStyle?: StyleProp<TextStyle>;
}

/**
 * Selected and unavailable are independent: a sold-out colour that is still selected keeps its
 * ring, but shows a stroke in place of its image.
 */
function Swatch({ item, ...props }: Props & { item: ColorSwatch }) {
  const isSelected = item.value === props.selectedColor;
  const isOut = item.available === false;

  // The caller's styles come after the built-in ones in each array so that they win. The ring has
  // its border at all times, transparent until selected, so a selection does not shift the row.
  return (
    <View
      style={[
        styles.ring,
        props.singleColorWrapper,
        isSelected && [styles.selected, props.activeColorBorderProps],
      ]}
    >
      <Pressable
        role="radio"
        aria-label={item.value}
        aria-checked={isSelected}
        disabled={isOut}
        onPress={() => props.colorPress?.(item)}
        style={[styles.button, props.buttonSizes, isOut && props.nonAvailableBackground]}
      >
        {isOut ? (
          <View style={[styles.stroke, props.separatorStyle]} />
        ) : (
          <Image source={item.swatch} style={StyleSheet.absoluteFill} />
        )}
      </Pressable>
    </View>
  );
}

/** The colours of a slide of the in-store carousel. */
export const ColorSwatchesInner = memo(function ColorSwatchesInner(props: Props) {
  const { data, swatchLimit, onClickPlus } = props;
  const shown = onClickPlus ? data.slice(0, swatchLimit ?? DEFAULT_LIMIT) : data;
  // With 8 colours, a limit of 3 and onClickPlus, 3 are shown and the button reads "+ 5". With 3
  // colours or fewer the difference is 0 and there is no button.
  const hiddenCount = swatchLimit ? data.length - shown.length : 0;

  return (
    <View style={props.containerStyle}>
      {props.showColorTitle && (
        <Text style={storeStyles.text}>
          Color: <Text style={styles.colorName}>{capitalizeWords(props.selectedColor ?? '')}</Text>
        </Text>
      )}
      <View
        style={[
          styles.row,
          !onClickPlus && styles.wrapping,
          !props.noSpace && styles.spaced,
          props.colorSwatchesWrapperStyle,
        ]}
      >
        {shown.map((item) => (
          <Swatch {...props} key={item.value} item={item} />
        ))}
        {hiddenCount > 0 && (
          <Pressable role="button" hitSlop={5} onPress={() => onClickPlus?.()}>
            <Text
              style={[storeStyles.text, styles.more, props.seeMoreButtonTextStyle]}
            >{`+ ${hiddenCount}`}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
});

/**
 * The sizes depend on each other. The button's radius of 18 is half of its 36, and the ring's 21
 * adds the padding of 2 and the border of 1, which keeps the two circles concentric. The stroke is
 * longer than the button is wide, 44 against 36, so that it crosses the whole circle, and overflow
 * hidden cuts off its ends. A caller that changes buttonSizes has to adjust the ring and the
 * stroke through their own style props.
 */
const styles = StyleSheet.create({
  colorName: { fontFamily: fontTextMedium },
  row: { flexDirection: 'row', alignItems: 'center' },
  wrapping: { flexWrap: 'wrap' },
  spaced: { gap: 6 },
  ring: { padding: 2, borderRadius: 21, borderWidth: 1, borderColor: palette.fullTransparent },
  selected: { borderColor: palette.systemBackgroundPopover },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 18,
    backgroundColor: palette.buttonInactive,
  },
  stroke: {
    width: 44,
    height: 2,
    backgroundColor: palette.separatorSecondary,
    transform: [{ rotate: '135deg' }],
  },
  more: { fontSize: textSize.base, color: palette.textSecondary },
});
