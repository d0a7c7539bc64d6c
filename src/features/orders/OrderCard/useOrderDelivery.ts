import { useState } from 'react';
import { CANCELLED_STATUS } from '@/commerce/orders/orderStatuses';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import {
  getItemsByDeliveryMethods,
  getOrderDeliveryMethods,
  OrderDeliveryMethod,
} from '@/features/orders/deliveryMethods';
import { getStatusOfLines } from '@/features/orders/orderProgress';
import { formatDeliveryDate } from '@/features/orders/orderTexts';

/** An order card's delivery tabs, and what the selected one holds. */
export function useOrderDelivery(order: OrderSummary) {
  const deliveries = getOrderDeliveryMethods(order);
  const [chosen, handleSelectDeliveryMethod] = useState<OrderDeliveryMethod>();
  // An order whose details could not be read has no tabs until a reload brings them.
  const selectedDelivery = deliveries.find((method) => method === chosen) ?? deliveries[0];

  const items = getItemsByDeliveryMethods(order, selectedDelivery);
  const showingBopis = selectedDelivery === OrderDeliveryMethod.BOPIS;
  const status = getStatusOfLines(order, items, showingBopis);
  const shipment = order.selectedOrder?.shipments?.find(
    (line) => line.deliveryMode === items[0]?.serviceCode && line.status !== CANCELLED_STATUS,
  );

  return {
    tabs: { deliveries, selectedDelivery, handleSelectDeliveryMethod },
    items,
    showingBopis,
    status,
    estimatedDelivery:
      showingBopis || status === CANCELLED_STATUS ? undefined : formatDeliveryDate(shipment?.edd),
  };
}
