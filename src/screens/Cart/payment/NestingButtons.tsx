/*
 * Pairs the checkout button with the half sheet that holds the ways to pay. A press goes to the
 * caller, who decides whether the sheet opens; the sheet follows the PaymentSheet state for its
 * visibility, its error and its closing. The choices come in as children, below the error and the
 * total.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { buttonStyles } from './buttonStyles';
import { EstimatedTotal } from './EstimatedTotal';
import type { PaymentSheet } from './usePaymentSheet';

interface NestingButtonsProps {
  sheet: PaymentSheet;
  /**
   * Holds back the checkout button alone. A sheet that is already open stays open, so the caller
   * has to disable the choices in it as well.
   */
  disabled: boolean;
  /**
   * Has to open the sheet through the same PaymentSheet, since nothing here does so on a press.
   */
  onPress: () => void;
  /** The payment choices. */
  children: ReactNode;
}

/** The bar's one button, and the sheet that it opens. */
export const NestingButtons = ({ sheet, disabled, onPress, children }: NestingButtonsProps) => (
  <>
    <CTAButton
      text={string(keys.checkoutBtns.checkout)}
      disabled={disabled}
      style={[buttonStyles.button, disabled && buttonStyles.heldBack]}
      handleOnPress={onPress}
    />
    <HalfSheetModal
      isVisible={sheet.isVisible}
      accessibilityLabel={string(keys.accessibilityLabels.paymentOptions)}
      mainContentStyles={styles.sheet}
      onCloseModal={sheet.dismissModal}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {sheet.errorMessage ? (
          <View style={styles.error}>
            <Image source={assetsImages.warning} resizeMode="contain" style={styles.errorIcon} />
            <AlertText style={styles.errorText}>{sheet.errorMessage}</AlertText>
          </View>
        ) : null}
        <EstimatedTotal />
        {children}
      </ScrollView>
    </HalfSheetModal>
  </>
);

/**
 * The error block is centred and at most 285 wide, while the choices stretch over the sheet less
 * 20 at either side.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: 0, alignItems: 'stretch' },
  content: { paddingHorizontal: 20 },
  error: { maxWidth: 285, alignSelf: 'center', alignItems: 'center', gap: 8, marginBottom: 20 },
  errorIcon: { width: 18, height: 18, tintColor: palette.textError },
  errorText: fontStyle('small', {
    fontSize: textSize.label,
    lineHeight: 17,
    textAlign: 'center',
    color: palette.textError,
  }),
});
