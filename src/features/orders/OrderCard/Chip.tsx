/*
 * Draws the same pill in two forms, chosen by brand: a radio button that can be selected, or plain
 * text. Both take the same props, so the caller need not know which one it gets.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { withBrand } from '@/foundation/brand/withBrand';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface ChipProps {
  text: string;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Holds no state: the parent decides which chip is selected. The hit slop adds 6 above and below,
 * which turns the minimum height of 32 into a touch area of 44.
 */
export const QMChip = ({ text, selected, disabled, onPress }: ChipProps) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    disabled={disabled}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onPress}
    style={[styles.chip, selected && styles.selectedChip]}
  >
    <BrandText style={[styles.label, selected && styles.selectedLabel]}>{text}</BrandText>
  </Pressable>
);

/**
 * Accepts the full props but reads only the text, so a selected or disabled chip looks like the
 * others.
 */
const TamselChip = ({ text }: ChipProps) => (
  <View style={styles.chip}>
    <BrandText style={styles.label}>{text}</BrandText>
  </View>
);

/** A pill that names a way of delivery. The second brand's only tells. */
export const Chip = withBrand(TamselChip, QMChip);

const styles = StyleSheet.create({
  chip: {
    minHeight: 32,
    minWidth: 75,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  selectedChip: { backgroundColor: palette.textPrimary },
  label: { fontSize: textSize.fine, letterSpacing: 0.5 },
  selectedLabel: { color: palette.textButtonLabelPrimary },
});
