import {
  Animated,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';
import { device, os } from '@/platform/device/device';

/** From Android 14 on, larger sizes grow less by themselves. */
const SMALL_LINE = 16;

function AndroidText({ style, ...props }: TextProps) {
  const { fontScale } = useWindowDimensions();
  const { maxFontSizeMultiplier: most } = props;
  if (!most || fontScale <= most) return <Text {...props} style={style} />;

  const { lineHeight = 0, letterSpacing = 0 } = StyleSheet.flatten(style) ?? {};
  const lower = (lineHeight * most) / fontScale;
  const limits: TextStyle = {};
  if (letterSpacing) limits.letterSpacing = (letterSpacing * most) / fontScale;
  if (lower && (device.apiLevel < 34 || lower <= SMALL_LINE)) limits.lineHeight = lower;
  return <Text {...props} style={[style, limits]} />;
}

/**
 * A text with a `maxFontSizeMultiplier`. On Android that limits the letters alone: the lines and the space between letters would
 * go on growing, tear a title apart, and push a number out of its badge.
 */
export const LimitedText = os === 'android' ? AndroidText : Text;

export const AnimatedLimitedText = Animated.createAnimatedComponent(LimitedText);

/** For a component that hands its properties on to a text, most of which have no limit. */
export const textFor = ({ maxFontSizeMultiplier }: TextProps) => (maxFontSizeMultiplier ? LimitedText : Text);
