import { StyleSheet, Text, View } from 'react-native';
import { ToggleButton } from '@/components/ToggleButton/ToggleButton';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import { AddressShortSummary } from './AddressShortSummary';
import { BillingAddressForm } from './BillingAddressForm';
import type { useBillingAddress } from './useBillingAddress';

interface BillingAddressSectionProps {
  billing: ReturnType<typeof useBillingAddress>;
  onSameAsShipping?: () => void;
}

export function BillingAddressSection({ billing, onSameAsShipping }: BillingAddressSectionProps) {
  const label = string(keys.creditCardPaymentComponent.sameAsShippingAddressFull);

  const toggleSameAddress = (isOn: boolean) => {
    if (isOn) onSameAsShipping?.();
    billing.setUseShippingAsBillingAddress(isOn);
  };

  return (
    <View style={styles.section}>
      {billing.billingAddressIsRequired ? (
        <BrandText style={paymentStyles.label}>
          {string(keys.creditCardPaymentComponent.billingAddress)}
        </BrandText>
      ) : (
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
      )}
      {billing.useShippingAsBillingAddress ? (
        <AddressShortSummary address={billing.shippingAddress} style={paymentStyles.detail} />
      ) : (
        <BillingAddressForm ref={billing.billingFormHandle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
});
