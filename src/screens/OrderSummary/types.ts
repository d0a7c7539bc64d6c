import type { OrderDetail, OrderSummary } from '@/commerce/records/orderHistory';

export interface OrderSummaryProps {
  order: OrderDetail;
  /** The order as the history has it, which alone knows the parcels. */
  listed?: OrderSummary;
}
