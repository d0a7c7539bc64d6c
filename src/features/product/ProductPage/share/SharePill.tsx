/*
 * Draws a rounded button with an icon and a short text, dimmed while it is pressed or disabled.
 */
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { maxGrowth } from '@/platform/text/maxGrowth';

interface Props {
  title: string;
  /**
   * Read out by screen readers instead of the title, so it can say more than the short text on the
   * button.
   */
  label: string;
  icon: ImageSourcePropType;
  disabled?: boolean;
  onPress?: () => void;
}

/** A button of the share panel. */
export function SharePill({ title, label, icon, disabled, onPress }: Props) {
  // A disabled Pressable ignores presses. The wrapper around onPress keeps the press event from
  // the handler and lets a pill without a handler be pressed with no effect.
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.pill, (pressed || disabled) && styles.dimmed]}
    >
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <BrandText maxFontSizeMultiplier={maxGrowth.bar} style={styles.title}>
        {title}
      </BrandText>
    </Pressable>
  );
}

/**
 * The capitals come from the style alone, so callers pass the title in its normal case.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: 16,
    borderRadius: 25,
    borderWidth: 1,
    borderColor: palette.buttonPrimary,
  },
  dimmed: { opacity: 0.6 },
  icon: { width: 10, height: 10 },
  title: { fontSize: textSize.small, letterSpacing: 0.5, textTransform: 'uppercase' },
});
