/*
 * Shows the gift cards that already pay, each with its last four digits, its share and a button to
 * remove it, and below them a button to add another. It keeps no state: removing and adding go to
 * the parent through callbacks, and the list changes when new `giftCards` come in. The parent
 * hides the add button by leaving out `onAddAnother`, and the list hides it by itself at
 * `MAX_GIFT_CARDS`.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { lastFourOf, MAX_GIFT_CARDS } from '@/commerce/payments/giftCardShares';
import type { NormalizedPayment } from '@/commerce/records/payment';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { paymentStyles } from '@/screens/Checkout/payment/paymentStyles';

interface GiftCardListProps {
  giftCards: NormalizedPayment[];
  /**
   * Blocks removing and adding alike.
   */
  disabled: boolean;
  onRemove: (giftCard: NormalizedPayment) => void;
  /** Absent while another card is being entered. */
  onAddAnother?: () => void;
}

interface GiftCardItemProps {
  giftCard: NormalizedPayment;
  disabled: boolean;
  /**
   * Already bound to its card by the list, so the row need not pass it back.
   */
  onRemove: () => void;
}

/**
 * The amount shown is the share this card pays, not its balance. After cards of 25.00 and 100.00
 * on a total of 127.76, a third one shows 2.76, however much is on it.
 */
function GiftCardItemComponent({ giftCard, disabled, onRemove }: GiftCardItemProps) {
  return (
    <View style={[paymentStyles.row, styles.card]}>
      <View>
        <Text style={paymentStyles.text}>
          {string(keys.giftCardCheckout.giftCardLastFour, { lastFour: lastFourOf(giftCard) })}
        </Text>
        <Text style={paymentStyles.detail}>{getStringPrice(giftCard.amount)}</Text>
      </View>
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.removeGiftCard)}
        disabled={disabled}
        hitSlop={HIT_SLOP}
        onPress={onRemove}
        style={styles.remove}
      >
        <Image source={assetsImages.close} resizeMode="contain" style={styles.cross} />
        <BrandText style={paymentStyles.label}>{string(keys.giftCardCheckout.removeGiftCard)}</BrandText>
      </Pressable>
    </View>
  );
}

export function GiftCardListComponent({ giftCards, disabled, onRemove, onAddAnother }: GiftCardListProps) {
  // An empty `View` would still count as a child of the section's body and take up one of its
  // gaps.
  if (giftCards.length === 0) return null;

  return (
    <View style={styles.list}>
      {giftCards.map((card) => (
        <GiftCardItemComponent
          key={card.id}
          giftCard={card}
          disabled={disabled}
          onRemove={() => onRemove(card)}
        />
      ))}
      {onAddAnother && giftCards.length < MAX_GIFT_CARDS && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.giftCardCheckout.addGiftCard)}
          accessibilityLabel={string(keys.accessibilityLabels.addAnotherGiftCard)}
          icon={assetsImages.plusPrimaryIcon}
          iconStyle={styles.plus}
          disabled={disabled}
          handleOnPress={onAddAnother}
        />
      )}
    </View>
  );
}

/**
 * `flexWrap` in `card` lets the remove button drop below the text when both do not fit on one
 * line. `remove` has a minimum height because its cross is only 10 high, and `HIT_SLOP` widens the
 * touch area further.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  card: {
    flexWrap: 'wrap',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  cross: { width: 10, height: 10 },
  plus: { width: 12, height: 12 },
});
