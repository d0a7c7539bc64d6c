import { useEffect, useState } from 'react';
import type { OrderDetail } from '@/commerce/records/orderHistory';
import { fetchOrderData } from '@/features/orders/fetchOrderData';
import type { OrderSummaryRouteData } from '@/foundation/destinations/orders';
import { logError } from '@/foundation/errors/logError';
import { followRequest } from '@/foundation/utils/followRequest';
import { useAppSelector } from '@/state/hooks';
import { getCustomerNumber } from '@/state/selectors/account';

/** Loads the order for the member who is signed in, and shows it to nobody else. */
export function useOrderDetail({ orderId, orderStatus }: Partial<OrderSummaryRouteData>) {
  const customerNumber = useAppSelector(getCustomerNumber);
  const [answer, setAnswer] = useState<{ customerNumber: string; order?: OrderDetail }>();

  useEffect(() => {
    if (!orderId || !customerNumber) return;
    const request = fetchOrderData(orderId, customerNumber).catch((error: unknown) => {
      logError(error);
      return undefined;
    });
    return followRequest(request, (order) => setAnswer({ customerNumber, order }));
  }, [orderId, customerNumber]);

  const isAnswered = answer !== undefined && answer.customerNumber === customerNumber;
  const order = isAnswered ? answer.order : undefined;
  return {
    order: order && { ...order, status: order.status || orderStatus },
    isLoading: Boolean(orderId && customerNumber) && !isAnswered,
  };
}
