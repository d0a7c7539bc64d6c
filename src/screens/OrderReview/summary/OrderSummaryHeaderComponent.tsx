/*
 * Lets the shopper switch between the shipments of an order with a row of chips that act as one
 * radio group. It keeps no selection of its own: a tap hands the shipment to the parent, and the
 * chip lights up when the parent passes that shipment's id back.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import type { PlacedOrderShipment } from '@/commerce/records/order';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { ScrollView } from '@/platform/scroll/ScrollView';

function nameOf(shipment: PlacedOrderShipment): string {
  // Pick-up is tested first, so such a shipment gets the translated pick-up text even if its
  // method has a name. An empty method name falls through to the home title just as a missing one
  // does.
  if (isPickUp(shipment)) return string(keys.order.pickUp);
  // A shipment of virtual gift cards has no method.
  return shipment.shippingMethod?.name || string(keys.orderReviewComponent.orderSummary.homeTitle);
}

interface ChipProps {
  shipment: PlacedOrderShipment;
  selected: boolean;
  /**
   * Gets the whole shipment and not its id, which lets ReviewOrderSummary pass its state setter
   * straight in.
   */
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
      <Text style={[styles.text, selected && styles.selectedText]}>{nameOf(shipment)}</Text>
    </Pressable>
  );
}

interface OrderSummaryHeaderProps extends Pick<ChipProps, 'onPress'> {
  shipments: PlacedOrderShipment[];
  /**
   * Undefined when nothing is chosen, and then no chip is checked.
   */
  selectedId: string | undefined;
}

/** A chip for each shipment, when there are several to choose from. */
export function OrderSummaryHeaderComponent({ shipments, selectedId, onPress }: OrderSummaryHeaderProps) {
  if (shipments.length < 2) return null;

  return (
    <ScrollView
      role="radiogroup"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {shipments.map((shipment) => (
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

/**
 * The radius is half the minimum height of 32, which makes the ends of a one-line chip fully
 * round.
 */
const styles = StyleSheet.create({
  row: { gap: 8 },
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  selectedChip: { backgroundColor: palette.buttonPrimary },
  text: fontStyle('small', { fontSize: textSize.fine }),
  selectedText: { color: palette.textButtonLabelPrimary },
});
