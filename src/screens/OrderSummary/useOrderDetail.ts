/*
 * Loads one order through React Query and falls back on the status from the route when the loaded
 * order has none.
 */
import { useQuery } from '@tanstack/react-query';
import { required } from '@/commerce/client/answers';
import { fetchOrderData } from '@/features/orders/fetchOrderData';
import type { OrderSummaryRouteData } from '@/foundation/destinations/orders';
import { useAppSelector } from '@/state/hooks';
import { getCustomerNumber } from '@/state/selectors/account';

/** The order, for the member who is signed in. */
export function useOrderDetail({ orderId, orderStatus }: Partial<OrderSummaryRouteData>) {
  const customerNumber = useAppSelector(getCustomerNumber);
  // The customer number is part of the key, so a change of account does not bring up an order
  // cached for another customer.
  return useQuery({
    queryKey: ['order', orderId, customerNumber],
    async queryFn() {
      // Asking for the id inside the query function turns a failure there into the query's error
      // instead of one thrown while rendering.
      const order = await fetchOrderData(required(orderId, 'No order was named'), customerNumber);
      return { ...order, status: order.status || orderStatus };
    },
  });
}
