/*
 * Dresses the plain stepper as a pill with icon buttons and a translated quantity. All three parts
 * are replaced through render functions, so the limits are checked here and not handed to
 * `QVStepper`. The press handlers still come from there, and the new count goes straight to the
 * owner's `onChange`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { LiveText } from '@/foundation/theme/LiveText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { DECREASE_LABEL, INCREASE_LABEL, QVStepper } from './QVStepper';

interface StepperProps {
  /**
   * Held by the owner: a press changes nothing on screen until a new value is passed in.
   */
  qty: number;
  onChange: (qty: number) => void;
  /**
   * At this quantity and below, minus is disabled and its icon takes the inactive colour.
   */
  minQty?: number;
  /**
   * When not given it is `Infinity`, so plus has no upper bound. The plain stepper's default plus
   * button differs, being disabled without a limit.
   */
  maxQty?: number;
  /**
   * Disables minus above the lower limit too. The tint set here does not follow it, as that
   * depends on `minQty` alone.
   */
  disableDecreaseBtn?: boolean;
  /**
   * Disables plus below the upper limit too. The dimmed style is asked for separately.
   */
  disableIncreaseBtn?: boolean;
  /** Dims the plus button. */
  activeIncreaseBtnDisabledStyles?: boolean;
  /** What there is so many of. */
  accessibilityHint?: string;
  /**
   * Comes after the pill's own style, so it can override the height or the colours.
   */
  style?: StyleProp<ViewStyle>;
}

/** The quantity pill of a bag line. */
export const Stepper = memo(function Stepper({
  qty,
  onChange,
  minQty = 0,
  maxQty = Infinity,
  ...props
}: StepperProps) {
  return (
    <QVStepper
      count={qty}
      onChange={onChange}
      stepperStyle={[styles.pill, props.style]}
      counterStyle={styles.count}
      renderDecreaseButton={(count, onPress) => (
        <IconButton
          label={DECREASE_LABEL}
          accessibilityHint={props.accessibilityHint}
          source={assetsImages.stepperMinus}
          disabled={props.disableDecreaseBtn || count <= minQty}
          hitSlop={HIT_SLOP}
          onPress={onPress}
          style={styles.button}
          iconStyle={[
            styles.icon,
            { tintColor: count <= minQty ? palette.iconInactive : palette.iconPrimary },
          ]}
        />
      )}
      renderText={(_text, style, value) => (
        <LiveText style={style}>{string(keys.stepper.qtyPrefix, { value })}</LiveText>
      )}
      renderIncreaseButton={(count, onPress) => (
        <IconButton
          label={INCREASE_LABEL}
          accessibilityHint={props.accessibilityHint}
          source={assetsImages.stepperPlus}
          disabled={props.disableIncreaseBtn || count >= maxQty}
          hitSlop={HIT_SLOP}
          onPress={onPress}
          style={[styles.button, props.activeIncreaseBtnDisabledStyles && styles.dimmed]}
          iconStyle={styles.icon}
        />
      )}
    />
  );
});

/**
 * The count takes the width that the buttons leave: in a pill 120 wide, 120 - 2 * 38 = 44.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 30,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 25,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  button: { width: 38, height: 30 },
  icon: { width: 10, height: 10 },
  dimmed: { opacity: 0.3 },
  count: {
    flex: 1,
    fontSize: textSize.small,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
