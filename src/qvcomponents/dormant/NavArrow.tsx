/*
 * Draws a small arrowhead as an unfilled SVG line, sized and coloured by its props.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';

interface NavArrowProps {
  height?: number;
  width?: number;
  color?: string;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** A chevron that points right. */
export const NavArrow = memo(function NavArrow({
  height = 16,
  width = 10,
  color = 'black',
  strokeWidth = 1,
  style,
}: NavArrowProps) {
  // At the default size the points are 0,0, then the tip at 10,8, then 0,16. Rounding keeps the
  // tip on a whole number: height 15 puts it at 8.
  return (
    <View style={style}>
      <Svg width={width} height={height}>
        <Polyline
          points={`0,0 ${width},${Math.round(height / 2)} 0,${height}`}
          fill="none"
          stroke={color}
          strokeWidth={strokeWidth}
        />
      </Svg>
    </View>
  );
});
