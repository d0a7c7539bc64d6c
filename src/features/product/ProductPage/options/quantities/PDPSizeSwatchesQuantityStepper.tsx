/*
 * Draws a minus button, a count and a plus button for one chosen variant. The count is not kept
 * here: a press sends the new total through `setQuantities`, and the display follows when the
 * parent passes the changed variant back. Zero bounds the count below, and the store's stock limit
 * or a default bounds it above.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { MultiSelectedVariant, Quantities } from '@/commerce/records/selection';
import { MAX_STOCK_LEVEL_DEFAULT } from '@/foundation/constants/commerce';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { LiveText } from '@/foundation/theme/LiveText';
import { palette } from '@/foundation/theme/palette';
import { readAs } from '@/platform/accessibility/readAs';
import { useAppSelector } from '@/state/hooks';
import { getMaxStockLevel } from '@/state/selectors/product';
import { sizeRowStyles } from './sizeRowStyles';

interface StepButtonProps {
  label: string;
  accessibilityHint: string;
  isPlus?: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `label` is taken out of the spread because it becomes `aria-label`; the other props reach the
 * Pressable as they are. The plus sign is the minus bar with a second bar laid across it.
 */
function StepButton({ label, isPlus, ...button }: StepButtonProps) {
  return (
    <Pressable
      role="button"
      {...button}
      aria-label={label}
      hitSlop={HIT_SLOP}
      style={[styles.button, button.disabled && styles.disabled]}
    >
      <View style={styles.horizontalBar} />
      {isPlus && <View style={styles.verticalBar} />}
    </Pressable>
  );
}

interface Props {
  /** The row's name: each has buttons of these names. */
  accessibilityHint: string;
  productVariant: MultiSelectedVariant;
  setQuantities: (quantities: Quantities) => void;
}

export function PDPSizeSwatchesQuantityStepper({ accessibilityHint, productVariant, setQuantities }: Props) {
  // `??` keeps a limit of 0 from the store, which disables plus from the start.
  const maxStockLevel = useAppSelector(getMaxStockLevel) ?? MAX_STOCK_LEVEL_DEFAULT;
  // A variant without a quantity counts as 0: minus is disabled and the quantity label stands in
  // for the number.
  const { id, quantity = 0 } = productVariant;
  // Sends an absolute total, not a difference: at 2, plus sends `{ [id]: 3 }` and minus `{ [id]: 1
  // }`. The bounds are held by the buttons' `disabled` flags, not here.
  const onPressStepperCta = (step: number) => setQuantities({ [id]: quantity + step });

  return (
    <View style={styles.stepper}>
      <StepButton
        label={string(keys.accessibilityLabels.decreaseProductQuantity)}
        accessibilityHint={accessibilityHint}
        disabled={quantity === 0}
        onPress={() => onPressStepperCta(-1)}
      />
      <LiveText {...readAs(String(quantity))} style={[sizeRowStyles.status, styles.quantity]}>
        {quantity ? String(quantity) : string(keys.pdp.stepperQty)}
      </LiveText>
      <StepButton
        isPlus
        label={string(keys.accessibilityLabels.increaseProductQuantity)}
        accessibilityHint={accessibilityHint}
        disabled={quantity >= maxStockLevel}
        onPress={() => onPressStepperCta(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
  horizontalBar: { width: 11, height: 1, backgroundColor: palette.textPrimary },
  verticalBar: { position: 'absolute', width: 1, height: 11, backgroundColor: palette.textPrimary },
  quantity: { minWidth: 28 },
});
