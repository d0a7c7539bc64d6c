import type {
  OrderDetailAddress,
  OrderDetailLine,
  OrderDetailPayment,
  OrderDetailTotals,
} from '@/commerce/wire/orderHistory';

export enum OrderDelieveryMethod {
  shipping = 'SHP',
  bopis = 'PICK',
}

export enum OrderItemServiceCode {
  wgDelivery = 'WG_DELIVERY',
  sdd = 'SAMEDAY',
  ndd = 'NEXTDAY',
}

export interface OrderDetail {
  id?: string;
  /** "Error" in the service's error answer. */
  status?: string;
  currency?: string;
  /** Month/day/year. */
  purchaseDate?: string;
  items?: OrderDetailLine[];
  shipments?: OrderDetailLine[];
  payments?: OrderDetailPayment[];
  billingAddress?: OrderDetailAddress;
  shippingAddress?: OrderDetailAddress;
  billId?: string;
  promos?: unknown[];
  phone?: string;
  email?: string;
  orderTotal?: OrderDetailTotals;
}

interface OrderTracking {
  trackingId: string;
  trackingUrl: string;
}

export interface OrderSummaryItem {
  itemId: string;
  productId?: string;
  image: { uri: string };
  /** The first entry is the line's status. */
  statuses?: { status?: string; code?: string; quantity?: number | string }[];
  tracking?: OrderTracking;
  serviceCode: string;
  shippingMethodDescription?: string;
  /** An `OrderDelieveryMethod` code, known once the order's detail is joined. */
  shipType?: string;
}

/** A parcel, with the lines that travel in it. */
interface OrderTrackingDetail extends Partial<OrderTracking> {
  orderItemIds: string[];
}

/** An order of the order history. */
export interface OrderSummary {
  orderId: string;
  orderOn: string;
  estimateDate?: string;
  orderTotal: number | string;
  orderStatus: string;
  items?: OrderSummaryItem[];
  orderTrackingDetails?: OrderTrackingDetail[];
  selectedOrder?: OrderDetail;
}
