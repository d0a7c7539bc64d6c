import { useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { billingSameAsShippingAnalyticsEvent } from '@/analytics/events/checkout';
import type { OrderParts } from '@/commerce/orders/orderParts';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { CreditCardForm } from '@/features/payment/CreditCardForm/CreditCardForm';
import { useCardForm } from '@/features/payment/CreditCardForm/useCardForm';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { checkForm } from '@/foundation/forms/checkForm';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import type { CardFormValues } from '@/foundation/validation/cardRules';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import type { CardBlockProps, CardOrder } from '@/screens/Checkout/payment/types';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId, getIsLoggedIn } from '@/state/selectors/account';
import { getCartId } from '@/state/selectors/cart';
import { BillingAddressSection } from './BillingAddressSection';
import { useBillingAddress } from './useBillingAddress';

interface CreditCardPaymentProps extends CardBlockProps {
  errorStatus: boolean;
  isPaying: boolean;
  onPlaceOrder: (order: CardOrder, card: CardFormValues, needSave: boolean) => Promise<void>;
  /** Absent for a shopper without saved cards. */
  onPressSavedPayments?: () => unknown;
}

const acceptableCards = [
  PaymentCardType.masterCard,
  PaymentCardType.amex,
  PaymentCardType.visa,
  PaymentCardType.discover,
];

/** Paying with a card that the shopper types in. */
export function CreditCardPayment({ ref, ...props }: CreditCardPaymentProps) {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const customerId = useAppSelector(getCustomerId);
  const cartId = useAppSelector(getCartId);
  const [needSave, setNeedSave] = useState(false);
  const form = useCardForm();
  const billing = useBillingAddress(props.billing);

  async function handleSavePayment(approved: OrderParts) {
    const [isCardValid, address] = await Promise.all([checkForm(form), billing.readBilling()]);
    if (isCardValid && address)
      await props.onPlaceOrder({ approved, billing: address }, form.values, needSave);
  }

  useImperativeHandle(ref, () => ({ readBilling: billing.readBilling, handleSavePayment }));

  function reportSameAsShipping() {
    if (!cartId || !billing.shippingAddress) return;
    const { city, stateCode, postalCode } = billing.shippingAddress;
    void billingSameAsShippingAnalyticsEvent(cartId, city, stateCode, postalCode, customerId);
  }

  return (
    <View style={styles.block}>
      <View style={paymentStyles.row}>
        <BrandText style={paymentStyles.label}>
          {string(keys.creditCardPaymentComponent.creditCard)}
        </BrandText>
        <View style={styles.logos}>
          {acceptableCards.map((cardType) => (
            <Image
              key={cardType}
              source={getCreditCardImageSource(cardType)}
              resizeMode="contain"
              style={styles.logo}
            />
          ))}
        </View>
      </View>
      <CreditCardForm form={form} errorStatus={props.errorStatus} />
      {isLoggedIn && (
        <Checkbox
          checked={needSave}
          label={string(keys.checkout.saveCard)}
          accessibilityLabel={string(keys.accessibilityLabels.saveCreditCard)}
          disabled={props.isPaying}
          onPress={() => setNeedSave(!needSave)}
          style={styles.saveCard}
        />
      )}
      {props.onPressSavedPayments && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.checkout.savedPayments)}
          disabled={props.isPaying}
          handleOnPress={props.onPressSavedPayments}
        />
      )}
      <BillingAddressSection billing={billing} onSameAsShipping={reportSameAsShipping} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 20 },
  logos: { flexDirection: 'row', gap: 6 },
  logo: { width: 32, height: 21 },
  saveCard: { marginVertical: -10 },
});
