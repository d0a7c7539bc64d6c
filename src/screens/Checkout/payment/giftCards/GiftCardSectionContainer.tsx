import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { NormalizedPayment } from '@/commerce/records/payment';
import { logError } from '@/foundation/errors/logError';
import { i18n, keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { useComponentDidDisappear } from '@/platform/navigation/hooks';
import { Accordion } from '@/src/components/Accordion/Accordion';
import { paymentStyles } from '@/src/screens/Checkout/payment/paymentStyles';
import { removePayment } from '@/state/cart/payments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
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
import { useGiftCardForm } from './useGiftCardForm';

interface GiftCardSectionProps {
  /** The screen that holds the section. */
  componentId: string;
  /** An order is being placed, so the basket's payments must stay as they are. */
  disabled: boolean;
  isOrderPlaced: () => boolean;
}

function GiftCardTitleComponent() {
  const total = useAppSelector(getGiftCardsTotal);
  const currency = useAppSelector(getCurrency);
  const { redeemGiftCard, redeemGiftCardWithAmount } = keys.giftCardCheckout;

  return (
    <BrandText style={paymentStyles.label}>
      {total.isZero()
        ? string(redeemGiftCard)
        : string(redeemGiftCardWithAmount, { amount: i18n.currency(total, currency) })}
    </BrandText>
  );
}

function GiftCardSectionComponent({ componentId, disabled, isOrderPlaced }: GiftCardSectionProps) {
  const dispatch = useAppDispatch();
  const giftCards = useAppSelector(getGiftCards);
  const isBuyingGiftCard = useAppSelector(getHasGiftCard);
  const isLoading = useAppSelector(isCartLoading) && !disabled;
  const entry = useGiftCardForm();

  // "Add another" holds until a card comes or goes.
  const ids = giftCards.map(({ id }) => id).join();
  const [addingTo, setAddingTo] = useState<string>();
  if (addingTo !== undefined && addingTo !== ids) setAddingTo(undefined);
  const isAddGiftCard = giftCards.length === 0 || addingTo === ids;

  const remove = ({ id }: NormalizedPayment) => void removePayment(dispatch, id).catch(logError);

  // A card's amount is worked out for one total, so it is entered anew on each visit.
  const removeAll = () => !isOrderPlaced() && giftCards.forEach(remove);
  const removeAllAtStart = useEffectEvent(removeAll);
  useEffect(() => void removeAllAtStart(), []);
  useComponentDidDisappear(componentId, removeAll);

  if (isBuyingGiftCard) return null;

  const content = isAddGiftCard ? (
    <GiftCardFormComponent {...entry} disabled={disabled} />
  ) : (
    <GiftCardListComponent
      giftCards={giftCards}
      disabled={disabled}
      onRemove={remove}
      onAddAnother={() => setAddingTo(ids)}
    />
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
        {isLoading ? <ActivityIndicator color={palette.textPrimary} style={styles.spinner} /> : content}
        <Text style={paymentStyles.detail}>{string(keys.giftCardCheckout.giftCardClause)}</Text>
      </View>
    </Accordion>
  );
}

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
  title: { height: 60, justifyContent: 'center' },
  arrow: { width: 15, height: 15 },
  body: { gap: 12, paddingBottom: 20 },
  spinner: { height: 120 },
});
