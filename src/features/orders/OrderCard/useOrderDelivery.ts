import { useState } from 'react';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import {
  getItemsByDeliveryMethods,
  getOrderDeliveryMethods,
  OrderDeliveryMethod,
} from '@/features/orders/deliveryMethods';
import { formatDeliveryDate } from '@/features/orders/orderTexts';

/** An order card's delivery tabs, and what the selected one holds. */
export function useOrderDelivery(order: OrderSummary) {
  const deliveries = getOrderDeliveryMethods(order);
  const [chosen, handleSelectDeliveryMethod] = useState<OrderDeliveryMethod>();
  // An order whose details could not be read has no tabs until a reload brings them.
  const selectedDelivery = deliveries.find((method) => method === chosen) ?? deliveries[0];

  const items = getItemsByDeliveryMethods(order, selectedDelivery);
  const showingBopis = selectedDelivery === OrderDeliveryMethod.BOPIS;
  const shipment = order.selectedOrder?.shipments?.find(
    ({ deliveryMode }) => items[0] && deliveryMode === items[0].serviceCode,
  );

  return {
    tabs: { deliveries, selectedDelivery, handleSelectDeliveryMethod },
    items,
    showingBopis,
    estimatedDelivery: showingBopis ? undefined : formatDeliveryDate(shipment?.edd),
  };
}
