/*
 * Lets the shopper pay with gift cards inside a fold-out section whose title shows the sum they
 * pay. The cards come from the store; entering and removing go through the checkout step and the
 * shared payment entry, and the store's new list then decides what is drawn. The form is open
 * while there is no card, or after "Add another" until the list changes. A basket that itself
 * contains a gift card can keep and remove cards but not gain any.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Accordion } from '@/components/Accordion/Accordion';
import { Spinner } from '@/components/Loading/Spinner';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { i18n, keys, string } from '@/foundation/i18n/i18n';
import { LiveText } from '@/foundation/theme/LiveText';
import { palette } from '@/foundation/theme/palette';
import { usePaymentEntry } from '@/screens/Checkout/payment/PaymentEntry';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';
import type { PaymentStep } from '@/screens/Checkout/payment/useCheckoutPayment';
import { useAppSelector } from '@/state/hooks';
import {
  getAvailablePayments,
  getCurrency,
  getGiftCards,
  getGiftCardsTotal,
  getHasGiftCard,
  isCartLoading,
} from '@/state/selectors/cart';
import { GiftCardFormComponent } from './GiftCardFormComponent';
import { GiftCardListComponent } from './GiftCardListComponent';
import { useGiftCardFormController } from './useGiftCardFormController';

interface GiftCardSectionProps {
  step: PaymentStep;
}

function GiftCardTitleComponent() {
  const total = useAppSelector(getGiftCardsTotal);
  const currency = useAppSelector(getCurrency);
  const { redeemGiftCard, redeemGiftCardWithAmount } = keys.giftCardCheckout;

  // With shares of 25.00, 100.00 and 2.76, the title names 127.76.
  return (
    <LiveText style={paymentStyles.label}>
      {total.isZero()
        ? string(redeemGiftCard)
        : string(redeemGiftCardWithAmount, { amount: i18n.currency(total, currency) })}
    </LiveText>
  );
}

function GiftCardSectionComponent({ step }: GiftCardSectionProps) {
  // Removing waits only for a running flow. The form takes `isLocked` instead, which also holds it
  // back while a fresh message is being read.
  const disabled = step.runningFlow !== undefined;
  const giftCards = useAppSelector(getGiftCards);
  const isBuyingGiftCard = useAppSelector(getHasGiftCard);
  // The step's own flows leave the content in place, so the form can show its loading button where
  // a spinner would replace it.
  const isLoading = useAppSelector(isCartLoading) && !disabled;
  const { enter, remove } = usePaymentEntry().giftCards;
  // Called here and not in the form, which unmounts whenever the spinner shows; the text and the
  // error would be lost with it.
  const entry = useGiftCardFormController(step.enterGiftCard, enter);

  // "Add another" holds until a card comes or goes.
  const ids = giftCards.map(({ id }) => id).join();
  // Holds the ids as they were at the press. With card `a`, pressing stores "a"; when `b` arrives,
  // `ids` is "a,b", the two differ and the form closes. Resetting during render makes React start
  // over before the children are drawn, and the check for `undefined` keeps that from looping.
  const [addingTo, setAddingTo] = useState<string>();
  if (addingTo !== undefined && addingTo !== ids) setAddingTo(undefined);
  const isAddGiftCard = giftCards.length === 0 || addingTo === ids;

  // None can be added, but one that is in the basket already pays.
  if (isBuyingGiftCard && giftCards.length === 0) return null;

  const content = (
    <>
      <GiftCardListComponent
        giftCards={giftCards}
        disabled={disabled}
        onRemove={(giftCard) => void remove(giftCard).catch(reportFailure)}
        onAddAnother={isAddGiftCard || isBuyingGiftCard ? undefined : () => setAddingTo(ids)}
      />
      {isAddGiftCard && <GiftCardFormComponent {...entry} disabled={step.isLocked} />}
    </>
  );

  return (
    <Accordion
      title={<GiftCardTitleComponent />}
      accessibilityLabel={string(keys.accessibilityLabels.redeemGiftCard)}
      iconFormat="arrow"
      arrowIconStyle={styles.arrow}
      paddingHorizontal={0}
      style={styles.section}
      titleTouchStyle={styles.title}
    >
      <View style={styles.body}>
        {isLoading ? <Spinner style={styles.spinner} /> : content}
        <Text style={paymentStyles.detail}>{string(keys.giftCardCheckout.giftCardClause)}</Text>
      </View>
    </Accordion>
  );
}

/**
 * The check sits in a component of its own, so the section's hooks and state exist only while the
 * shop accepts gift cards.
 */
export function GiftCardSectionContainer(props: GiftCardSectionProps) {
  const isGiftCardEnabled = useAppSelector((state) => Boolean(getAvailablePayments(state)?.giftCard));
  return isGiftCardEnabled ? <GiftCardSectionComponent {...props} /> : null;
}

const styles = StyleSheet.create({
  section: {
    marginBottom: 24,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderTopColor: palette.borderTertiary,
    borderBottomColor: palette.borderTertiary,
  },
  title: { minHeight: 60, justifyContent: 'center' },
  arrow: { width: 15, height: 15 },
  body: { gap: 12, paddingBottom: 20 },
  spinner: { height: 120 },
});
