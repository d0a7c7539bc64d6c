/*
 * Draws a previous or next button over the side edge of a carousel, with a chevron made from two
 * borders of a rotated square. `direction` selects the label, the side and the chevron together.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { tr, trKeys } from '@/qvcomponents/translations';

interface Props {
  direction: 'prev' | 'next';
  onPress: () => void;
  onBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export function CarouselArrow({ direction, onPress, onBlur, containerStyle, style }: Props) {
  // The key is built from the direction, as in `prevBtn`, so the translations must keep these
  // names.
  const label = tr.string(trKeys.keldane.multiCarousel[`${direction}Btn`]);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      onPress={() => onPress()}
      onBlur={onBlur}
      style={[styles.container, styles[direction], containerStyle]}
    >
      <View style={[styles.chevron, styles[`${direction}Chevron`], style]} />
    </TouchableOpacity>
  );
}

/**
 * The negative margin is about half the button's height: 25 for the chevron plus 20 of padding.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', top: '50%', marginTop: -22, padding: 10, zIndex: 100 },
  prev: { left: 0 },
  next: { right: 0 },
  chevron: { width: 25, height: 25, borderTopWidth: 2, borderColor: 'black' },
  prevChevron: { borderLeftWidth: 2, transform: [{ rotate: '-45deg' }] },
  nextChevron: { borderRightWidth: 2, transform: [{ rotate: '45deg' }] },
});
