/*
 * Draws a column of small bars, one for each page, and colours the one whose position matches the
 * active index. It keeps no state.
 */
import { range } from 'es-toolkit/math/range';
import { StyleSheet, View } from 'react-native';

function Dot({ isActive }: { isActive: boolean }) {
  return <View style={[styles.dot, isActive && styles.activeDot]} />;
}

/** The vertical gallery's page indicator, centred on the left edge of its parent. */
export function Dots({ count, activeIndex }: { count: number; activeIndex: number }) {
  // Positions run from 0 to count - 1.
  return (
    <View style={styles.column}>
      {range(count).map((index) => (
        <Dot key={index} isActive={index === activeIndex} />
      ))}
    </View>
  );
}

/**
 * Pinning both top and bottom gives the column its parent's height, which centring needs. Touches
 * pass through to the gallery.
 */
const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 30,
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: { width: 2, height: 16, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  activeDot: { backgroundColor: 'rgba(4, 30, 58, 1)' },
});
