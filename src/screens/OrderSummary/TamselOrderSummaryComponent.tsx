/*
 * Draws an order with each delivery group kept whole, followed by its payment. A single tracking
 * link, taken from `listed`, serves the entire order, so the 'ship' and 'sameDay' sections open
 * the same URL.
 */
import { type GroupKey, getOrderItemsGroups } from '@/features/orders/deliveryGroups';
import { getTrackingURL } from '@/features/orders/OrderCard/useOrderActions';
import { DeliveryGroups, LinesWithAddress, TrackPackageButton } from './groupParts';
import { OrderDetails } from './OrderDetails';
import { PaymentInformation } from './PaymentInformation';
import type { OrderSummaryProps } from './types';

export function TamselOrderSummaryComponent({ order, listed }: OrderSummaryProps) {
  const trackingURL = listed && getTrackingURL(listed);
  const groups = getOrderItemsGroups(order);

  // Groups other than these two, such as 'bopis', get no tracking button even when the order has a
  // link.
  const renderShipmentGroup = (key: GroupKey) => (
    <>
      {!!trackingURL && (key === 'ship' || key === 'sameDay') && (
        <TrackPackageButton url={trackingURL} groupKey={key} />
      )}
      <LinesWithAddress lines={groups[key]} groupKey={key} groups={groups} />
    </>
  );

  return (
    <>
      <OrderDetails order={order} groups={groups} />
      <DeliveryGroups groups={groups} renderGroup={renderShipmentGroup} />
      <PaymentInformation order={order} />
    </>
  );
}
