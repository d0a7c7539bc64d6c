/*
 * Draws the line above a carousel's slides: its title and, when asked for, a counter such as "2 /
 * 5". Position, count and colour come from the carousel context, while the caller chooses between
 * the ruled row and the centred one. Header decides whether the counter is mounted at all, and
 * mounting is what starts its fade.
 */
import { Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useCarouselContext } from './CarouselContext';

const FADE_MS = 300;

interface Props {
  /**
   * Null, undefined or an empty string leaves the title out, but the row itself is still drawn.
   */
  headerValue?: string | null;
  pageIndicator?: boolean;
  /** The counter alone, centred and shown from the first slide on. */
  grow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Going back to the first slide of a ruled row unmounts this, so it fades in afresh on the next
 * move to the second.
 */
function Counter({ color }: { color: string }) {
  const { currentItem, totalItems } = useCarouselContext();
  const opacity = useEasedValue(1, { from: 0, duration: FADE_MS });
  return (
    <Animated.View style={{ opacity }}>
      <Text testID="carousel-counter" style={[styles.small, { color }]}>
        <Text style={styles.current}>{currentItem}</Text> / {totalItems}
      </Text>
    </Animated.View>
  );
}

/** A carousel's title over a rule, and from the second slide on its page counter. */
export function Header({ headerValue, pageIndicator, grow, style }: Props) {
  const { currentItem, totalItems, headerColor } = useCarouselContext();
  if (totalItems === 0) return null;

  // An empty header colour falls back too, hence `||` and not `??`.
  const color = headerColor || palette.textPrimary;
  const rule = { borderBottomColor: headerColor || palette.bordersPrimary };
  return (
    <View style={[styles.row, grow ? styles.centred : [styles.ruled, rule], style]}>
      {headerValue ? (
        <Text role="heading" style={[styles.small, styles.title, { color }]}>
          {headerValue.toUpperCase()}
        </Text>
      ) : null}
      {pageIndicator && (grow || currentItem > 1) ? <Counter color={color} /> : null}
    </View>
  );
}

/**
 * The title's `flex: 1` pushes the counter to the right edge; without a title, `flex-end` in the
 * ruled row does the same.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginHorizontal: 20 },
  centred: { justifyContent: 'center' },
  // As high with the counter as without, so that the slides never jump.
  ruled: {
    justifyContent: 'flex-end',
    minHeight: 25,
    marginBottom: 15,
    paddingBottom: 4,
    borderBottomWidth: 1,
  },
  small: { fontFamily: fontTextMedium, fontSize: textSize.tiny, lineHeight: 16 },
  title: { flex: 1, letterSpacing: 0.9 },
  current: { fontSize: textSize.body },
});
