/*
 * A small button with a thin border and text in capitals, shared by the notices of the bag.
 */
import { Pressable, StyleSheet } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export function OutlinedButton({ text, onPress }: { text: string; onPress: () => void }) {
  // The arrow keeps the press event from reaching onPress, which takes no arguments.
  return (
    <Pressable role="button" onPress={() => onPress()} style={styles.button}>
      <BrandText style={styles.text}>{text}</BrandText>
    </Pressable>
  );
}

/**
 * A radius of 16 is half the minimum height of 32, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: palette.bordersPrimary,
  },
  text: { fontSize: textSize.small, letterSpacing: 0.5, textTransform: 'uppercase' },
});
