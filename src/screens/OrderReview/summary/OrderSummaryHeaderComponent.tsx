import { Pressable, StyleSheet, Text } from 'react-native';
import type { PlacedOrder, PlacedOrderShipment } from '@/commerce/records/order';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { isPickUp } from '@/src/screens/OrderReview/orderFacts';

interface ChipProps {
  shipment: PlacedOrderShipment;
  selected: boolean;
  onPress: (shipment: PlacedOrderShipment) => void;
}

function OrderSummaryHeaderItem({ shipment, selected, onPress }: ChipProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      onPress={() => onPress(shipment)}
      style={[styles.chip, selected && styles.selectedChip]}
    >
      <Text style={[styles.text, selected && styles.selectedText]}>
        {isPickUp(shipment) ? string(keys.order.pickUp) : shipment.shippingMethod?.name}
      </Text>
    </Pressable>
  );
}

interface OrderSummaryHeaderProps extends Pick<ChipProps, 'onPress'> {
  order: PlacedOrder;
  selectedId: string | undefined;
}

/** A chip for each shipment, when there are several to choose from. */
export function OrderSummaryHeaderComponent({ order, selectedId, onPress }: OrderSummaryHeaderProps) {
  if (order.shipments.length < 2) return null;

  return (
    <ScrollView
      role="radiogroup"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {order.shipments.map((shipment) => (
        <OrderSummaryHeaderItem
          key={shipment.id}
          shipment={shipment}
          selected={shipment.id === selectedId}
          onPress={onPress}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8 },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  selectedChip: { backgroundColor: palette.buttonPrimary },
  text: fontStyle('small', { fontSize: 10 }),
  selectedText: { color: palette.textButtonLabelPrimary },
});
