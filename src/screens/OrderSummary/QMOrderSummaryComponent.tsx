/*
 * Draws an order whose delivery groups are divided further into parcels. The groups made from the
 * order feed both the details at the top and the sections below. Within each section,
 * `splitByTracking` divides the lines by tracking number with the help of `listed`, and
 * `renderShipmentGroup` draws one block for each resulting shipment. Without `listed`, a group
 * stays one block with neither number nor tracking.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type GroupKey, getOrderShipmentGroups } from '@/features/orders/deliveryGroups';
import { OrderFact } from '@/features/orders/OrderFact';
import { getShipmentNumber } from '@/features/orders/orderTexts';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { DeliveryGroups, LinesWithAddress, TrackPackageButton } from './groupParts';
import { OrderDetails } from './OrderDetails';
import { getShipmentMethod, type Shipment, splitByTracking } from './summaryRules';
import { summaryStyles } from './summaryStyles';
import type { OrderSummaryProps } from './types';

/** Each delivery group is split into its parcels. */
export function QMOrderSummaryComponent({ order, listed }: OrderSummaryProps) {
  const groups = getOrderShipmentGroups(order);

  function renderShipmentGroup(key: GroupKey, { lines, number, trackingId, trackingUrl }: Shipment) {
    // Only the 'ship' group has a method looked up. The empty string for other groups counts as
    // nothing in the check below, so the block of facts is left out when there is no number and no
    // tracking id either.
    const method = key === 'ship' ? getShipmentMethod(lines, listed) : '';
    // `splitByTracking` collects all lines without a tracking id in one shipment, so the fallback
    // key is used at most once in a group.
    return (
      <View key={trackingId ?? 'common'} style={styles.shipment}>
        {!!(number || method || trackingId) && (
          <View>
            {!!number && <Text style={summaryStyles.label}>{getShipmentNumber(key, number)}</Text>}
            <OrderFact label={string(keys.order.shipmentMethod)} value={method} />
            <OrderFact label={string(keys.order.shipmentTrackingNumber)} value={trackingId} />
          </View>
        )}
        {!!trackingUrl && (
          <View style={styles.tracking}>
            <TrackPackageButton url={trackingUrl} groupKey={key} />
          </View>
        )}
        <LinesWithAddress lines={lines} groupKey={key} groups={groups} clickable orderStatus={order.status} />
      </View>
    );
  }

  return (
    <>
      <OrderDetails order={order} groups={groups} />
      <DeliveryGroups
        groups={groups}
        renderGroup={(key) => (
          <View style={styles.shipments}>
            {splitByTracking(groups[key], listed).map((shipment) => renderShipmentGroup(key, shipment))}
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  shipments: { gap: 40 },
  shipment: { gap: 20 },
  tracking: { paddingBottom: 20, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
});
