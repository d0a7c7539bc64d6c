import { StyleSheet, Text, type TextProps } from 'react-native';
import { isAndroid } from '@/foundation/utils/os';

interface InlineLinkProps extends Pick<TextProps, 'aria-label' | 'style' | 'children'> {
  /** TalkBack finds nothing in a sentence but links, so on Android it is always one. */
  role?: 'link' | 'button';
  onPress: () => unknown;
}

/** Underlined words of a sentence, which can be pressed. */
export const InlineLink = ({ role = 'link', onPress, style, ...props }: InlineLinkProps) => (
  <Text
    {...props}
    role={isAndroid ? 'link' : role}
    onPress={() => void onPress()}
    style={[styles.underlined, style]}
  />
);

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
