/*
 * Lets the shopper reuse the shipping address for billing or type another one. The toggle is
 * offered only when there is a shipping address; without one a plain heading takes its place. The
 * switch and the form both live in the shared payment entry, so the choice made here is the one
 * read when the order is placed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ToggleButton } from '@/components/ToggleButton/ToggleButton';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { usePaymentEntry } from '@/screens/Checkout/payment/PaymentEntry';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import { AddressShortSummary } from './AddressShortSummary';
import { BillingAddressForm } from './BillingAddressForm';

export function BillingAddressSection({ onSameAsShipping }: { onSameAsShipping?: () => void }) {
  const { billing } = usePaymentEntry();
  // Serves both as the visible text and as the toggle's own label. The text is hidden from screen
  // readers so that it isn't read twice.
  const label = string(keys.creditCardPaymentComponent.sameAsShippingAddressFull);

  // Only switching on is reported; switching off just changes the setting.
  const toggleSameAddress = (isOn: boolean) => {
    if (isOn) onSameAsShipping?.();
    billing.setUseShippingAsBillingAddress(isOn);
  };

  return (
    <View style={styles.section}>
      {billing.shippingAddress ? (
        <View style={paymentStyles.row}>
          <Text aria-hidden style={paymentStyles.text}>
            {label}
          </Text>
          <ToggleButton
            label={label}
            value={billing.useShippingAsBillingAddress}
            onPress={toggleSameAddress}
          />
        </View>
      ) : (
        <BrandText style={paymentStyles.label}>
          {string(keys.creditCardPaymentComponent.billingAddress)}
        </BrandText>
      )}
      {billing.useShippingAsBillingAddress ? (
        <AddressShortSummary address={billing.shippingAddress} style={paymentStyles.detail} />
      ) : (
        <BillingAddressForm form={billing.form} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
});
