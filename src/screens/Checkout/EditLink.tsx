import { Pressable, StyleSheet } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { textSize } from '@/foundation/theme/textSize';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { STEP_TITLE_HEIGHT } from './StepRow';

const TOUCH_MARGIN = 12;

interface EditLinkProps {
  label: string;
  /** The step is open, and a press gives its change up. */
  isOpen?: boolean;
  onPress: () => void;
}

/** A step's "Edit". It reaches up from the step's body to the end of the title's line. */
export function EditLink({ label, isOpen, onPress }: EditLinkProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-expanded={isOpen}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      onPress={onPress}
    >
      <BrandText maxFontSizeMultiplier={maxGrowth.bar} style={styles.text}>
        {string(isOpen ? keys.checkout.cancelEdit : keys.checkout.edit)}
      </BrandText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: {
    position: 'absolute',
    top: -STEP_TITLE_HEIGHT - TOUCH_MARGIN,
    right: -TOUCH_MARGIN,
    zIndex: 1,
    padding: TOUCH_MARGIN,
  },
  pressed: { opacity: 0.8 },
  text: {
    fontSize: textSize.small,
    lineHeight: 20,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    textDecorationLine: 'underline',
  },
});
