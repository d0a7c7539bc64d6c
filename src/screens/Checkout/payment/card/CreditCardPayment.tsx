/*
 * Draws everything needed to pay with a typed card: the accepted brands, the card form, the choice
 * to save the card, the way to saved cards and the billing address. The values sit in the shared
 * payment entry, so this view can be replaced by a saved card and come back without owning them.
 * It places no order itself; the parent reads the same entry when the button is pressed.
 */
import { Image, StyleSheet, View } from 'react-native';
import { billingSameAsShippingAnalyticsEvent } from '@/analytics/events/checkout';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { CreditCardForm } from '@/features/payment/CreditCardForm/CreditCardForm';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { usePaymentEntry } from '@/screens/Checkout/payment/PaymentEntry';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId, getIsLoggedIn } from '@/state/selectors/account';
import { getCartId } from '@/state/selectors/cart';
import { BillingAddressSection } from './BillingAddressSection';
import { MissedCards } from './MissedCards';

interface CreditCardPaymentProps {
  /**
   * Set by the parent only for a credit card error whose status is SELECTED, so other card errors
   * appear as a message without marking the form.
   */
  errorStatus: boolean;
  /**
   * Locks the save checkbox and the saved cards button while any payment flow runs, so that
   * neither choice changes under an order being placed.
   */
  isPaying: boolean;
  /** Absent for a shopper without saved cards. */
  onPressSavedPayments?: () => unknown;
}

/**
 * Sets which logos are shown and in what order. It doesn't restrict what the form accepts.
 */
const acceptableCards = [
  PaymentCardType.masterCard,
  PaymentCardType.amex,
  PaymentCardType.visa,
  PaymentCardType.discover,
];

/** Paying with a card that the shopper types in. */
export function CreditCardPayment({ errorStatus, isPaying, onPressSavedPayments }: CreditCardPaymentProps) {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const customerId = useAppSelector(getCustomerId);
  const cartId = useAppSelector(getCartId);
  const { card, needSave, setNeedSave, billing } = usePaymentEntry();

  // Passed down to the billing section, which calls it when the toggle is switched on.
  function reportSameAsShipping() {
    // Without a cart or a shipping address there is nothing to report, and the toggle still works.
    if (!cartId || !billing.shippingAddress) return;
    const { city, stateCode, postalCode } = billing.shippingAddress;
    // Not awaited, so the toggle doesn't wait for analytics. Only city, state and postal code are
    // sent from the address, not the name or street.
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
      <CreditCardForm form={card} errorStatus={errorStatus} />
      {isLoggedIn && (
        <Checkbox
          checked={needSave}
          label={string(keys.checkout.saveCard)}
          accessibilityLabel={string(keys.accessibilityLabels.saveCreditCard)}
          disabled={isPaying}
          onPress={() => setNeedSave(!needSave)}
          style={styles.saveCard}
        />
      )}
      {onPressSavedPayments ? (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.checkout.savedPayments)}
          disabled={isPaying}
          handleOnPress={onPressSavedPayments}
        />
      ) : (
        <MissedCards />
      )}
      <BillingAddressSection onSameAsShipping={reportSameAsShipping} />
    </View>
  );
}

/**
 * The block's gap of 20 applies on both sides of the checkbox; its margin of -10 takes half of
 * that back, leaving 20 - 10 = 10 above and below.
 */
const styles = StyleSheet.create({
  block: { gap: 20 },
  logos: { flexDirection: 'row', gap: 6 },
  logo: { width: 32, height: 21 },
  saveCard: { marginVertical: -10 },
});
