import { Animated, StyleSheet, Text, type TextProps, useWindowDimensions } from 'react-native';
import { device, os } from '@/platform/device/device';

/** From Android 14 on, larger sizes grow less by themselves. */
const SMALL_LINE = 16;

function AndroidText({ style, ...props }: TextProps) {
  const { fontScale } = useWindowDimensions();
  const { maxFontSizeMultiplier: most } = props;
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  const lower = most && lineHeight && fontScale > most ? (lineHeight * most) / fontScale : undefined;
  const isTooHigh = lower !== undefined && (device.apiLevel < 34 || lower <= SMALL_LINE);
  return <Text {...props} style={isTooHigh ? [style, { lineHeight: lower }] : style} />;
}

/**
 * A text with a `maxFontSizeMultiplier`. On Android that limits the letters alone: the lines would go on growing, tear a title
 * apart, and push a number out of its badge.
 */
export const LimitedText = os === 'android' ? AndroidText : Text;

export const AnimatedLimitedText = Animated.createAnimatedComponent(LimitedText);

/** For a component that hands its properties on to a text, most of which have no limit. */
export const textFor = ({ maxFontSizeMultiplier }: TextProps) => (maxFontSizeMultiplier ? LimitedText : Text);
