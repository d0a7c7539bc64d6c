export interface HistoryLineDocument {
  ItemID: string;
  ExtnIpShortSku?: string;
  ExtnImageLocation?: string;
  ExtnImageID?: string;
  CarrierServiceCode?: string;
  ExtnCarrierServiceDescription?: string;
  OrderStatuses?: {
    OrderStatus?: { Status?: string; StatusCode?: string; StatusQuantity?: number | string }[];
  };
  TrackingDetails?: { TrackingDetail?: { TrackingNo?: string; TrackingURL?: string }[] };
}

export interface HistoryOrderDocument {
  OrderNo: string;
  OrderDate: string;
  OrderStatus: string;
  TotalAmount: number | string;
  OrderLines?: { OrderLine?: HistoryLineDocument[] };
  Containers?: { Container?: { TrackingNo?: string; NarvarTrackingUrl?: string }[] };
}

/** One page of the order-history service. A failure comes as a 200 whose `status` is "Error". */
export interface OrderHistoryResult {
  status?: string;
  description?: string;
  Order?: HistoryOrderDocument[];
  lastOrderHeaderKey?: string;
  TotalNumberOfRecords?: number | string;
}

export interface OrderDetailAddress {
  /** Billing addresses carry the two names, delivery addresses `customerName`. */
  firstName?: string;
  lastName?: string;
  customerName?: string;
  address1?: string;
  address2?: string;
  city?: string;
  stateCode?: string;
  postalCode?: string;
  email?: string;
  phone?: string;
}

/** An entry of an order's lines or of its shipments. */
export interface OrderDetailLine {
  itemId?: string;
  skuId?: string;
  /** The product's name. */
  description?: string;
  imgLink?: string;
  /** "NO COLOR" for a product without one. */
  itemColor?: string;
  itemSize?: string;
  quantity?: number | string;
  /** The price of one unit. */
  price?: number | string;
  totalLinePromo?: number | string;
  giftWrap?: unknown[];
  status?: string;
  shipType?: string;
  deliveryMode?: string;
  shippingAddress?: OrderDetailAddress;
  /** Shipments only. */
  deliveryMethod?: string;
  /** Shipments only: the estimated delivery date, such as "March 09, 2024". */
  edd?: string;
}

export interface OrderDetailPayment {
  paymentMethod?: string;
}

export interface OrderDetailTotals {
  grandTotal?: number | string;
}

/** The answer of the order-detail service. A failure comes as a 200 whose `status` is "Error". */
export interface OrderDetailDocument {
  status?: string;
  description?: string;
  orderNo?: string;
  currency?: string;
  purchaseDate?: string;
  billToID?: string;
  customerEmail?: string;
  customerPhone?: string;
  billingAddress?: OrderDetailAddress;
  shippingAddress?: OrderDetailAddress;
  lines?: OrderDetailLine[];
  shipments?: OrderDetailLine[];
  payments?: OrderDetailPayment[];
  orderPromos?: unknown[];
  orderTotalsAmounts?: OrderDetailTotals;
}
