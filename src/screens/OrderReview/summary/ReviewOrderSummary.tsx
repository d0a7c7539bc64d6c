/*
 * Keeps the chosen shipment in state and works out its lines anew on each render. The chips change
 * that state, and the lines and the delivery details follow it. The totals are computed from the
 * order itself, so they stay the same whichever chip is chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { checkFreeGiftBoxing } from '@/commerce/cart/checkFreeGiftBoxing';
import type { PlacedOrder } from '@/commerce/records/order';
import { palette } from '@/foundation/theme/palette';
import { Totals } from '@/qvcomponents/Totals/Totals';
import { useAppSelector } from '@/state/hooks';
import { getIsEmployee } from '@/state/selectors/account';
import { getPriceItems } from './getPriceItems';
import { OrderLine } from './OrderLine';
import { OrderSummaryHeaderComponent } from './OrderSummaryHeaderComponent';
import { ShipmentDetails } from './ShipmentDetails';
import { getFilledShipments, getShipmentLines } from './shipmentRules';

/** The lines and the destination of one shipment at a time, above the totals of the whole order. */
export function ReviewOrderSummary({ order, isLoggedIn }: { order: PlacedOrder; isLoggedIn: boolean }) {
  const isEmployee = useAppSelector(getIsEmployee);
  const shipments = getFilledShipments(order);
  // The initial value counts on the first render only, so a later order does not reset the choice.
  // When no shipment has lines to show, for instance with gift wrap alone, the order's first
  // shipment is taken. An order with no shipments leaves this undefined, and then just the totals
  // are drawn.
  const [shipment, setShipment] = useState(shipments[0] ?? order.shipments[0]);
  const lines = shipment ? getShipmentLines(order, shipment) : [];

  return (
    <View style={styles.summary}>
      <OrderSummaryHeaderComponent shipments={shipments} selectedId={shipment?.id} onPress={setShipment} />
      {lines.length > 0 && (
        <View style={styles.lines}>
          {lines.map((line) => (
            <OrderLine key={line.itemId} line={line} />
          ))}
        </View>
      )}
      {shipment && <ShipmentDetails order={order} shipment={shipment} lines={lines} />}
      <View testID="totals">
        <Totals totals={getPriceItems(order, checkFreeGiftBoxing(isLoggedIn, isEmployee))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 26, paddingBottom: 28 },
  lines: { borderBottomWidth: 1, borderBottomColor: palette.dividerPrimary },
});
