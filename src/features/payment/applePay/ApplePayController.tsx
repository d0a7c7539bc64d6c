/*
 * Draws the button that starts an Apple Pay checkout, in one of two looks chosen by `isRounded`.
 * The state and the press handler come from the `ApplePayFlow` that `useApplePay` returns, and the
 * component keeps no state of its own. Both looks pass a press to the same `onPress` and turn to a
 * loading look while `isProcessing` is set.
 */
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { brandStyles } from '@/components/CTAButton/ctaButtonStyles';
import { Loader } from '@/components/CTAButton/Loader';
import { CTAButtonTypes, CTAButtonTypesSpinner } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { BASE_BUTTON_HEIGHT } from '@/foundation/theme/styles/buttonStyles';
import { textSize } from '@/foundation/theme/textSize';
import type { ApplePayFlow } from './useApplePay';
import type { ApplePayButtonType } from './useWalletCheck';

const INK = '#111111';

/**
 * `applePay` has to be the same object that `ApplePayErrorSheet` is given. `useApplePay` holds its
 * state per call, so with two calls the sheet would not see the error of this button's payment.
 */
export interface ApplePayControllerProps {
  applePay: ApplePayFlow;
  disabled?: boolean;
  /** The brand's call-to-action look in place of the system's. */
  isRounded?: boolean;
  buttonContainerStyles?: StyleProp<ViewStyle>;
}

interface ApplePayComponentProps {
  canMakePayments: ApplePayButtonType;
  disabled?: boolean;
  onPress: () => void;
}

/** The system's white button. */
function ApplePayComponent({ canMakePayments, disabled, onPress }: ApplePayComponentProps) {
  // The text doubles as a switch. When it is empty, the `Text` is left out, and `trim` takes away
  // the space that would otherwise lead the accessible name.
  const setUp = canMakePayments === 'setUp' ? string(keys.checkoutBtns.setUpApplePay) : '';

  return (
    <Pressable
      role="button"
      aria-label={`${setUp} ${string(keys.checkoutBtns.applePay)}`.trim()}
      disabled={disabled}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={onPress}
    >
      {setUp ? <Text style={styles.setUp}>{setUp}</Text> : null}
      <Image source={assetsImages.applePay} resizeMode="contain" style={brandStyles.applePayIcon} />
    </Pressable>
  );
}

/** The Apple Pay button, where Apple Pay is offered. */
export function ApplePayController({
  applePay,
  disabled,
  isRounded,
  buttonContainerStyles,
}: ApplePayControllerProps) {
  const { isOffered, isProcessing, canMakePayments, onPress } = applePay;
  // False when the device has no wallet or the basket's payments do not offer Apple Pay. No hook
  // is called in this component, so the early return is allowed.
  if (!isOffered) return null;

  // This look has the same text in the `setUp` state. The press still opens the Wallet app then,
  // because `onPress` itself makes that choice.
  if (isRounded) {
    return (
      <CTAButton
        type={CTAButtonTypes.apple}
        text={string(keys.checkoutBtns.applePay)}
        disabled={disabled}
        activeDisabledStyles
        dtActionName={string(keys.dtCustomActions.checkoutApplePay)}
        loading={isProcessing}
        typeSpinner={CTAButtonTypesSpinner.black}
        style={buttonContainerStyles}
        handleOnPress={onPress}
      />
    );
  }

  // The loader takes the place of the button, so there is nothing to press during a payment, while
  // the fixed height of the frame keeps the layout still. The host's styles come last and win over
  // the frame's.
  return (
    <View style={[styles.frame, buttonContainerStyles]}>
      {isProcessing ? (
        <Loader typeSpinner={CTAButtonTypesSpinner.black} />
      ) : (
        <ApplePayComponent canMakePayments={canMakePayments} disabled={disabled} onPress={onPress} />
      )}
    </View>
  );
}

/**
 * The frame centres its content, so `button` needs `flex` and `alignSelf` to fill it. Without
 * them, the area that takes a press would shrink to the text and the icon.
 */
const styles = StyleSheet.create({
  frame: {
    height: BASE_BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 1,
    borderWidth: 1,
    borderColor: INK,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  button: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  pressed: { opacity: 0.7 },
  setUp: { fontSize: textSize.heading, fontWeight: '500', color: INK },
});
