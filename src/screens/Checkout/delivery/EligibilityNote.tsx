/*
 * Warns that the chosen fast shipping does not cover the whole cart, and links to the sheet that
 * shows how the lines are divided. It decides for itself whether to appear, so callers can render
 * it for any shipping option.
 */
import { StyleSheet, Text } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { useModals } from '@/framework/modals/useModals';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { CheckoutDeliveryExcludedItems } from './CheckoutDeliveryExcludedItems';
import { dayType, hasIneligibleLines, isNextDay, isSameDayKind } from './deliveryRules';

interface EligibilityNoteProps {
  option: ShippingDelivery;
  cartItems: CartItem[];
  deliveryOptions: ShippingDelivery[];
}

/** Shows when a same-day or next-day option leaves some lines to ship on their own. */
export function EligibilityNote({ option, cartItems, deliveryOptions }: EligibilityNoteProps) {
  const { showModal } = useModals();
  // Names the method for the remaining lines; when it is missing, the sentence is filled with an
  // empty text.
  const { sameDayFreeShipMethod } = option;
  const isNDD = isNextDay(option);
  // Eligibility is asked for the option's own kind, since a line may qualify for next-day and not
  // for same-day delivery.
  if (!isSameDayKind(option) || !hasIneligibleLines(cartItems, isNDD)) return null;

  // Hands over the full cart and all options, because the sheet does the grouping itself.
  const showExcludedItems = () =>
    showModal(CheckoutDeliveryExcludedItems, { cartItems, deliveryOptions, sameDayFreeShipMethod });

  return (
    <Text style={[checkoutStyles.small, styles.note]}>
      {capitalizeWords(
        string(keys.sddNdd.itemsEligibility.into, {
          type: dayType(isNDD),
          shipMethod: sameDayFreeShipMethod ?? '',
        }),
      )}
      <InlineLink onPress={showExcludedItems}>
        {capitalizeWords(string(keys.sddNdd.itemsEligibility.link))}
      </InlineLink>
    </Text>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingVertical: 12,
    paddingHorizontal: 8,
    textAlign: 'center',
    backgroundColor: palette.systemBackgroundTertiary,
  },
});
