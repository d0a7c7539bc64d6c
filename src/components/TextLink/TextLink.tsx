/*
 * Draws underlined capitals that stand alone as a button, with a touch area extended by
 * `HIT_SLOP`.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface TextLinkProps {
  text: string;
  onPress: () => void;
  /**
   * Goes to the pressable box, after its own padding, and not to the text.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * The wrapper keeps the press event from reaching the caller's `onPress` as an argument.
 */
export const TextLink = ({ text, onPress, style }: TextLinkProps) => (
  <Pressable role="button" hitSlop={HIT_SLOP} onPress={() => onPress()} style={[styles.link, style]}>
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * A single line is 16 + 2 * 4 = 24 high.
 */
const styles = StyleSheet.create({
  link: { paddingVertical: 4 },
  text: {
    fontFamily,
    fontSize: textSize.small,
    lineHeight: 16,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    textDecorationLine: 'underline',
    color: palette.textPrimary,
  },
});
