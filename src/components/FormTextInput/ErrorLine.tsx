import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReveal } from '@/foundation/forms/reveal';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { TextInputError } from './TextInputError';

interface ErrorLineProps {
  message: string;
  style?: StyleProp<ViewStyle>;
}

/** Comes into view with each new message, and once the shopper is back from another screen. The empty text draws nothing. */
export function ErrorLine({ message, style }: ErrorLineProps) {
  const [line, revealLine] = useReveal();
  useWhenInView(message, revealLine);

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
