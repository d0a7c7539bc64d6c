/*
 * Draws a bordered box with an arrow on its top or bottom edge. The arrow is a small square,
 * turned so that its one bordered corner points away from the box. It sits in a row laid across
 * the edge: `rows` gives the row its edge and the arrow its place along it, while `arrows` turns
 * the square.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { palette } from '@/foundation/theme/palette';

export interface TooltipProps extends Pick<ViewProps, 'style' | 'onLayout' | 'children'> {
  /**
   * While false nothing is mounted, so the children lose their state each time the tooltip hides.
   */
  show: boolean;
  /** Where along its edge the arrow sits. */
  positionX?: 'left' | 'center' | 'right';
  /** The edge that carries the arrow. */
  positionY?: 'top' | 'bottom';
  /**
   * Applied last, so a `transform` given here replaces the arrow's rotation and does not add to
   * it.
   */
  tooltipArrowStyle?: StyleProp<ViewStyle>;
  tooltipArrowContainerStyle?: StyleProp<ViewStyle>;
}

/** A box with an arrow that floats over its parent's content. `style` gives its place. */
export const Tooltip = memo(function Tooltip({
  show,
  positionX = 'center',
  positionY = 'top',
  ...props
}: TooltipProps) {
  if (!show) return null;

  return (
    <View onLayout={props.onLayout} style={[styles.box, props.style]}>
      {props.children}
      <View style={[styles.arrowRow, rows[positionX], rows[positionY], props.tooltipArrowContainerStyle]}>
        <View style={[styles.arrow, arrows[positionY], props.tooltipArrowStyle]} />
      </View>
    </View>
  );
});

const ARROW_SIZE = 14;

/**
 * The arrow is drawn after the children and filled with the box's colour, so its inner half hides
 * the border beneath it. The row's side padding keeps it clear of the rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 10000,
    backgroundColor: palette.systemBackgroundPrimary,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
    borderRadius: 4,
    boxShadow: '0 19px 38px rgba(0, 0, 0, 0.1)',
  },
  arrowRow: { position: 'absolute', left: 0, right: 0, paddingHorizontal: ARROW_SIZE },
  arrow: {
    width: ARROW_SIZE,
    height: ARROW_SIZE,
    backgroundColor: palette.systemBackgroundPrimary,
    borderColor: palette.separatorPrimary,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderTopLeftRadius: 4,
  },
});

/**
 * Shifting the row out by half the arrow, 7, centres the square roughly on the edge.
 */
const rows = StyleSheet.create({
  left: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
  top: { top: -ARROW_SIZE / 2 },
  bottom: { bottom: -ARROW_SIZE / 2 },
});

/**
 * The bordered corner is the top left one: 45 degrees clockwise turns it straight up, and 135 the
 * other way straight down.
 */
const arrows = StyleSheet.create({
  top: { transform: [{ rotate: '45deg' }] },
  bottom: { transform: [{ rotate: '-135deg' }] },
});
