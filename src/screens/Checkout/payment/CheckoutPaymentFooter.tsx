/*
 * Closes the payment step with the order total, a message about a part of the order still open for
 * editing, and the button that places the order. The total and the reasons to hold back come from
 * step, the connection from the store, and the loading state and the order call from the view that
 * draws it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { useAppSelector } from '@/state/hooks';
import { getNetworkStatus } from '@/state/selectors/global';
import { paymentStyles } from './paymentStyles';
import type { PaymentStep } from './useCheckoutPayment';

interface CheckoutPaymentFooterProps {
  /**
   * openEdit doubles as the key that looks up the name of the open part; when it is falsy, no
   * message is drawn.
   */
  step: Pick<PaymentStep, 'isHeldBack' | 'openEdit' | 'total'>;
  onPressPlaceOrder: () => Promise<void>;
  loading: boolean;
  hideRule?: boolean;
}

export function CheckoutPaymentFooter({
  step,
  onPressPlaceOrder,
  loading,
  hideRule,
}: CheckoutPaymentFooterProps) {
  // The button needs both a step that isn't held back and a connection, so going offline disables
  // it even when step is ready.
  const isOnline = useAppSelector(getNetworkStatus);

  // The haptic answers the press itself and plays before the outcome of the order is known. A
  // rejection isn't caught here: the promise goes back to the button.
  const handlePlaceOrder = () => {
    playHaptic('notificationSuccess');
    return onPressPlaceOrder();
  };

  return (
    <View style={[styles.footer, !hideRule && styles.ruled]}>
      <View style={paymentStyles.row}>
        <BrandText style={paymentStyles.label}>{string(keys.checkout.orderTotal)}</BrandText>
        <Text testID="order-total" style={styles.total}>
          {getStringPrice(step.total)}
        </Text>
      </View>
      {step.openEdit && (
        <TextInputError
          errorsMessage={string(keys.checkout.editIsOpen, {
            part: string(keys.checkout.orderParts[step.openEdit]),
          })}
          errorContainerStyle={styles.openEdit}
        />
      )}
      <CTAButton
        text={string(keys.checkout.placeOrder)}
        enableDebounce
        loading={loading}
        disabled={step.isHeldBack || !isOnline}
        activeDisabledStyles={!loading}
        handleOnPress={handlePlaceOrder}
      />
    </View>
  );
}

/**
 * Without ruled, the footer loses its margin and padding along with the line.
 */
const styles = StyleSheet.create({
  footer: { gap: 16 },
  openEdit: { marginTop: 0 },
  ruled: { marginTop: 24, paddingTop: 20, borderTopWidth: 1, borderTopColor: palette.borderTertiary },
  total: { fontFamily: fontTextMedium, fontSize: textSize.name, lineHeight: 22, color: palette.textPrimary },
});
