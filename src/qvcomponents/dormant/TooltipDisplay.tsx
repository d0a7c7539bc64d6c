/*
 * Draws a bubble around its children with a small pointer on the top or bottom edge, or nothing
 * unless `show` is set. Visibility belongs to the caller. The bubble is positioned absolutely, so
 * it takes no room in the layout and is placed through `style`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/qvcomponents/theme/theme';

interface TooltipDisplayProps {
  show?: boolean;
  /** The edge, and the place on it, of the bubble's pointer. */
  positionY?: 'top' | 'bottom';
  positionX?: 'left' | 'center' | 'right';
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
  tooltipArrowStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * `positionY` and `positionX` are used directly as keys into `styles`, so a new position needs a
 * style of the same name.
 */
export function TooltipDisplay({
  show,
  positionY = 'top',
  positionX = 'center',
  ...props
}: TooltipDisplayProps) {
  if (!show) return null;
  return (
    <View role="tooltip" style={[styles.bubble, props.style]}>
      <View style={[styles.pointerRow, styles[positionY], styles[positionX]]}>
        <View
          style={[styles.pointer, positionY === 'bottom' && styles.pointingDown, props.tooltipArrowStyle]}
        />
      </View>
      <View style={[styles.content, props.innerStyle]}>{props.children}</View>
    </View>
  );
}

/**
 * Shared by bubble and pointer, so that the two blend into one shape.
 */
const surface = { backgroundColor: palette.background, borderColor: palette.secondary };

/**
 * The pointer is a 14-unit square turned by 45 degrees, with borders on its top and left sides,
 * which then meet in the upward tip. An offset of -7, half its size, leaves it straddling the
 * edge. Turning it to -135 degrees points the same corner down.
 */
const styles = StyleSheet.create({
  bubble: {
    ...surface,
    position: 'absolute',
    zIndex: 10000,
    borderRadius: 12,
    borderWidth: 1,
    boxShadow: '0 19px 38px rgba(0, 0, 0, 0.1)',
  },
  pointerRow: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', paddingHorizontal: 14 },
  top: { top: -7 },
  bottom: { bottom: -7 },
  left: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  right: { justifyContent: 'flex-end' },
  pointer: {
    ...surface,
    width: 14,
    height: 14,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderTopLeftRadius: 4,
    transform: [{ rotate: '45deg' }],
  },
  pointingDown: { transform: [{ rotate: '-135deg' }] },
  content: { paddingHorizontal: 20, paddingVertical: 15 },
});
