/*
 * Draws a form's error and has it scrolled into view. `useReveal` supplies the ref for the line
 * and the function that reveals it, and `useOnceInView` decides when that function runs for a
 * message.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReveal } from '@/foundation/forms/reveal';
import { useOnceInView } from '@/platform/navigation/useOnceInView';
import { TextInputError } from './TextInputError';

interface ErrorLineProps {
  message: string;
  style?: StyleProp<ViewStyle>;
}

/** Scrolls into view with each new message. The empty text draws nothing. */
export function ErrorLine({ message, style }: ErrorLineProps) {
  const [line, revealLine] = useReveal();
  // Has to stay above the early return, since hooks must run in the same order with and without a
  // message.
  useOnceInView(message, revealLine);

  if (!message) return null;
  return (
    <View ref={line} collapsable={false}>
      <TextInputError errorsMessage={message} errorContainerStyle={[styles.line, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 0, marginBottom: 16 },
});
