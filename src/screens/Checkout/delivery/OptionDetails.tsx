/*
 * Renders an option for two places: a summary, where it stands alone, and a row of the choice,
 * where it lies over a button. In the second case the texts let presses through and are hidden
 * from screen readers, while the information icon stays usable.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { BopisCheckoutDelivery } from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { CheckoutSddNddDeliveryTooltip } from './CheckoutSddNddDeliveryTooltip';
import { getPriceText, isNextDay, isSameDayKind } from './deliveryRules';

interface OptionDetailsProps {
  option: ShippingDelivery | BopisCheckoutDelivery;
  /** The details lie over the row's button, which takes the presses on them and speaks for them. */
  isOverButton?: boolean;
}

/** An option's name, price and arrival. */
export function OptionDetails({ option, isOverButton = false }: OptionDetailsProps) {
  // Pick-up options need not have this field, so the check with `in` comes before the read.
  const arrivedDate = 'arrivedDate' in option ? option.arrivedDate : undefined;
  const nameStyle = option.bopis ? checkoutStyles.small : checkoutStyles.strong;

  return (
    <>
      <View aria-hidden={isOverButton} style={[styles.line, isOverButton && styles.inert]}>
        <Text style={[nameStyle, styles.name, isOverButton && styles.capitals]}>{option.name}</Text>
        <Text style={checkoutStyles.strong}>{getPriceText(option)}</Text>
      </View>
      {!!arrivedDate && (
        <View style={[styles.line, styles.arrival]}>
          <View aria-hidden={isOverButton} style={[styles.date, isOverButton && styles.inert]}>
            <Text style={checkoutStyles.small}>{arrivedDate}</Text>
          </View>
          {isSameDayKind(option) && <CheckoutSddNddDeliveryTooltip isNDD={isNextDay(option)} />}
        </View>
      )}
    </>
  );
}

/**
 * `box-none` lets presses beside the icon fall through to the button, yet leaves the icon its own.
 * `none` on that line would silence the icon too.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  arrival: { alignItems: 'center', justifyContent: 'space-between', marginTop: 2, pointerEvents: 'box-none' },
  date: { flexShrink: 1 },
  inert: { pointerEvents: 'none' },
  name: { flex: 1 },
  capitals: { textTransform: 'uppercase' },
});
