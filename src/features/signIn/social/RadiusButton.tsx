/*
 * A round button that shows a provider's icon and dims while it is pressed. The image is hidden
 * from screen readers, so `text` on the pressable is the one name they get.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';

interface RadiusButtonProps {
  icon: ImageSourcePropType;
  /** For screen readers: the button shows only its icon. */
  text: string;
  onPress: () => void;
}

export function RadiusButton({ icon, text, onPress }: RadiusButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={text}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Image source={icon} resizeMode="contain" style={styles.icon} aria-hidden />
    </Pressable>
  );
}

/**
 * The radius is half of the 60 by 60 size, which makes the button a circle; change them together.
 */
const styles = StyleSheet.create({
  button: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  pressed: { opacity: 0.7 },
  icon: { width: 30, height: 30 },
});
