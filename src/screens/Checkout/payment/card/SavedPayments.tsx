/*
 * Lists the saved cards that can still pay as a group of radio rows and hands the selected one
 * back when the button is pressed. `SavedPayments` filters what it is given, selects the first
 * card left over and keeps the selection in its own state; a press on a row only moves that
 * selection. Nothing reaches the caller until the button calls `onUseSavedPayment`.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PaymentCardRecord, SavedPaymentMethod } from '@/commerce/records/payment';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { describeCard } from '@/features/payment/describeCard';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';

interface SavedPaymentsProps {
  savedPayments: SavedPaymentMethod[];
  /**
   * Called with `undefined` when no card is usable, because the button stays in place under an
   * empty list.
   */
  onUseSavedPayment: (savedPayment?: SavedPaymentMethod) => void;
}

type SavedCard = SavedPaymentMethod & { paymentCard: PaymentCardRecord };

/**
 * As a type guard it also narrows the filtered list, which is why `payment.paymentCard` can go to
 * a row without another check. Methods without a card and expired cards both drop out here.
 */
const isUsable = (payment: SavedPaymentMethod): payment is SavedCard =>
  payment.paymentCard !== undefined && !payment.paymentCard.creditCardExpired;

interface CardRowProps {
  card: PaymentCardRecord;
  isSelected: boolean;
  onPress: () => void;
}

function CardRow({ card, isSelected, onPress }: CardRowProps) {
  const { holder, logo, name, expiry } = describeCard(card);

  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={`${string(keys.accessibilityLabels.savedPaymentCard)}, ${name}`}
      onPress={onPress}
      style={[paymentStyles.row, styles.card, isSelected && styles.selected]}
    >
      <View style={styles.lines}>
        {!!holder && <Text style={[paymentStyles.text, styles.holder]}>{holder}</Text>}
        <Text style={paymentStyles.text}>{name}</Text>
        {!!expiry && <Text style={paymentStyles.detail}>{expiry}</Text>}
      </View>
      {logo && <Image source={logo} resizeMode="contain" style={paymentStyles.cardLogo} />}
    </Pressable>
  );
}

export function SavedPayments({ savedPayments, onUseSavedPayment }: SavedPaymentsProps) {
  const cards = savedPayments.filter(isUsable);
  // React reads this initial value on the first render only, so a later `savedPayments` does not
  // move the selection. Of an expired card, 0002 and 0003, it starts at 0002.
  const [selected, setSelected] = useState(cards[0]);

  return (
    <>
      <ScrollView contentContainerStyle={styles.list}>
        {cards.map((payment) => (
          <CardRow
            key={payment.id}
            card={payment.paymentCard}
            isSelected={payment.id === selected?.id}
            onPress={() => setSelected(payment)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <CTAButton
          text={string(keys.checkout.useThisCard)}
          handleOnPress={() => onUseSavedPayment(selected)}
        />
      </View>
    </>
  );
}

/**
 * `selected` comes after `card` in the style array of a row, so its border colour wins. The border
 * is there in both states, and selecting a row does not shift the layout.
 */
const styles = StyleSheet.create({
  list: { padding: 20, gap: 16 },
  card: { padding: 20, borderWidth: 1, borderColor: palette.separatorPrimary },
  selected: { borderColor: palette.bordersPrimary, backgroundColor: palette.systemBackgroundSecondary },
  lines: { flexShrink: 1, gap: 2 },
  holder: { fontFamily: fontTextMedium, marginBottom: 4 },
  footer: { padding: 20, borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
});
