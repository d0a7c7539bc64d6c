/*
 * Draws a row with one choice for each delivery method of an order and reports a press to the
 * caller. It holds no state: the selected method comes in as a prop and changes only when the
 * caller passes another.
 */
import { StyleSheet, View } from 'react-native';
import { OrderDeliveryMethod } from '@/features/orders/deliveryMethods';
import { keys, string } from '@/foundation/i18n/i18n';
import { Chip, QMChip } from './Chip';

/**
 * A method without an entry here would have no text to show on its tab.
 */
const TITLES = {
  [OrderDeliveryMethod.SHIP]: keys.order.shipping,
  [OrderDeliveryMethod.BOPIS]: keys.order.pickUp,
  [OrderDeliveryMethod.WG]: keys.order.whiteGloveDelivery,
  [OrderDeliveryMethod.SDD]: keys.order.sameDayDelivery,
  [OrderDeliveryMethod.NDD]: keys.order.nextDayDelivery,
};

interface OrderDeliveryTabsProps {
  deliveries: OrderDeliveryMethod[];
  selectedDelivery: OrderDeliveryMethod | undefined;
  handleSelectDeliveryMethod: (method: OrderDeliveryMethod) => void;
  /** Draws the running brand's chips in place of tabs. */
  useBrandOrderChips?: boolean;
}

/** An order that is only shipped needs none. */
export function OrderDeliveryTabs({
  deliveries,
  selectedDelivery,
  handleSelectDeliveryMethod,
  useBrandOrderChips = false,
}: OrderDeliveryTabsProps) {
  // An empty list passes this test too, so it also draws nothing. A single pick-up method is still
  // drawn, as one disabled tab that names it.
  if (deliveries.every((method) => method === OrderDeliveryMethod.SHIP)) return null;
  const Tab = useBrandOrderChips ? Chip : QMChip;

  return (
    <View role="radiogroup" style={styles.row}>
      {deliveries.map((method) => (
        <Tab
          key={method}
          text={string(TITLES[method])}
          selected={method === selectedDelivery}
          disabled={deliveries.length === 1}
          onPress={() => handleSelectDeliveryMethod(method)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
});
