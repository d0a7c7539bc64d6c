/*
 * Draws an outlined button and leaves the loading itself to the caller's `onPress`. A given colour
 * goes to both border and label, so that the button matches the words above it.
 */
import { Pressable, StyleSheet } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { buttonRadius } from '@/foundation/theme/styles/buttonStyles';
import { textSize } from '@/foundation/theme/textSize';

/** Stands under the notice that something could not be loaded. */
export function RetryButton({ onPress, color }: { onPress: () => void; color?: string }) {
  // Without a colour the second style is falsy, which React Native skips, so the base styles
  // stand.
  return (
    <Pressable role="button" onPress={onPress} style={[styles.button, color && { borderColor: color }]}>
      <BrandText style={[styles.label, color && { color }]}>Try again</BrandText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    paddingHorizontal: 32,
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: palette.buttonBorderSecondary,
    borderRadius: buttonRadius,
  },
  label: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
});
