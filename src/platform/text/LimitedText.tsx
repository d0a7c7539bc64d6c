import { Animated, Platform, StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';

function AndroidText({ style, ...props }: TextProps) {
  const { fontScale } = useWindowDimensions();
  const most = props.maxFontSizeMultiplier ?? fontScale;
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  const isTooHigh = lineHeight !== undefined && fontScale > most;
  return (
    <Text {...props} style={isTooHigh ? [style, { lineHeight: (lineHeight * most) / fontScale }] : style} />
  );
}

/**
 * A text with a `maxFontSizeMultiplier`. On Android that limits the letters alone: the lines would go on growing, tear a title
 * apart, and push a number out of its badge.
 */
export const LimitedText = Platform.OS === 'android' ? AndroidText : Text;

export const AnimatedLimitedText = Animated.createAnimatedComponent(LimitedText);

/** For a component that hands its properties on to a text, most of which have no limit. */
export const textFor = ({ maxFontSizeMultiplier }: TextProps) => (maxFontSizeMultiplier ? LimitedText : Text);
