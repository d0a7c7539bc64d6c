import { StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { useAppSelector } from '@/state/hooks';
import { getCartTotal } from '@/state/selectors/cart';
import { getNetworkStatus } from '@/state/selectors/global';
import { paymentStyles } from './paymentStyles';

interface CheckoutPaymentFooterProps {
  onPressPlaceOrder: () => Promise<void>;
  disabled?: boolean;
  loading: boolean;
  hideRule?: boolean;
}

export function CheckoutPaymentFooter({
  onPressPlaceOrder,
  disabled,
  loading,
  hideRule,
}: CheckoutPaymentFooterProps) {
  const total = useAppSelector(getCartTotal);
  const isOnline = useAppSelector(getNetworkStatus);

  const handlePlaceOrder = () => {
    playHaptic('notificationSuccess');
    return onPressPlaceOrder();
  };

  return (
    <View style={[styles.footer, !hideRule && styles.ruled]}>
      <View style={paymentStyles.row}>
        <BrandText style={paymentStyles.label}>{string(keys.checkout.orderTotal)}</BrandText>
        <Text testID="order-total" style={styles.total}>
          {getStringPrice(total)}
        </Text>
      </View>
      <CTAButton
        text={string(keys.checkout.placeOrder)}
        enableDebounce
        loading={loading}
        disabled={disabled || !isOnline}
        activeDisabledStyles={!loading}
        handleOnPress={handlePlaceOrder}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 16 },
  ruled: { marginTop: 24, paddingTop: 20, borderTopWidth: 1, borderTopColor: palette.borderTertiary },
  total: { fontFamily: fontTextMedium, fontSize: textSize.name, lineHeight: 22, color: palette.textPrimary },
});
