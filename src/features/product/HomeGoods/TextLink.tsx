/*
 * Draws underlined text that acts as a button; without a label, screen readers read the text
 * itself.
 */
import { Pressable, type StyleProp, Text, type TextStyle } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { homeStyles } from './homeStyles';

interface Props {
  text: string;
  label?: string;
  style: StyleProp<TextStyle>;
  onPress: () => unknown;
}

/**
 * The underline comes last in the style array, so the caller's style cannot remove it.
 */
export function TextLink({ text, label, style, onPress }: Props) {
  return (
    <Pressable role="button" aria-label={label} hitSlop={HIT_SLOP} onPress={() => void onPress()}>
      <Text style={[style, homeStyles.underlined]}>{text}</Text>
    </Pressable>
  );
}
