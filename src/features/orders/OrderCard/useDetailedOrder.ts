import { skipToken, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { withDetail } from '@/commerce/normalizers/orderHistory';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { askForOrder } from '@/features/orders/fetchOrderData';
import { useAppSelector } from '@/state/hooks';
import { getCustomerNumber } from '@/state/selectors/account';

/** An order of the history with its details. Those that could not be read with its page are asked for by its card. */
export function useDetailedOrder(order: OrderSummary): OrderSummary {
  const customerNumber = useAppSelector(getCustomerNumber);
  const { data: detail } = useQuery({
    queryKey: ['orderDetail', order.orderId],
    queryFn: order.selectedOrder ? skipToken : () => askForOrder(order.orderId, customerNumber),
  });
  return useMemo(() => (order.selectedOrder || !detail ? order : withDetail(order, detail)), [order, detail]);
}
