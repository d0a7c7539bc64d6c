import type { OrderDetail } from '@/commerce/records/orderHistory';
import { type GroupKey, getOrderItemsGroups } from '@/features/orders/deliveryGroups';
import type { OrderSummaryRouteData } from '@/foundation/destinations/orders';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { DeliveryGroups, LinesWithAddress, TrackPackageButton } from './groupParts';
import { OrderDetails } from './OrderDetails';
import { PaymentInformation } from './PaymentInformation';

export function TamselOrderSummaryComponent({ order }: { order: OrderDetail }) {
  const { trackingURL } = useRouteData<OrderSummaryRouteData>();
  const groups = getOrderItemsGroups(order);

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
