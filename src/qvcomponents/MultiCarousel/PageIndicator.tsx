/*
 * Draws a centred row of dots, one per item, and darkens the one at the current index; it keeps no
 * state, and memo skips the drawing while the props are unchanged.
 */
import { range } from 'es-toolkit/math/range';
import { memo } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface PageIndicatorProps {
  /**
   * Counted from zero, like the dots: an index outside the row leaves every dot in its plain
   * style.
   */
  currentIndex: number;
  itemsCount: number;
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
}

export const PageIndicator = memo(function PageIndicator({
  currentIndex,
  itemsCount,
  style,
  dotStyle,
  dotActiveStyle,
}: PageIndicatorProps) {
  return (
    <Animated.View style={[styles.row, style]}>
      {range(itemsCount).map((page) => (
        <View
          key={page}
          style={[styles.dot, dotStyle, page === currentIndex && [styles.activeDot, dotActiveStyle]]}
        />
      ))}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 10, backgroundColor: '#ccc' },
  activeDot: { backgroundColor: '#777' },
});
