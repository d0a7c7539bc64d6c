import type { Currency } from '@/foundation/money/types';
import type { NormalizedAddress } from './address';
import type { CartItemRecord, CartPromo } from './cart';
import type { CustomerInfoRecord } from './customer';
import type { PaymentInstrumentRecord } from './payment';
import type { ShipmentRecord } from './shipment';

/** The first-stage record of an order's line. */
export interface OrderItemRecord extends CartItemRecord {
  gift: boolean;
  giftMessage?: string;
  shipmentId?: string;
  shippingItemId?: string;
}

export interface OrderHeader {
  orderId: string;
  orderToken?: string;
  status?: string;
  confirmationStatus?: string;
  paymentStatus?: string;
  channelType?: string;
  siteId?: string;
  creationDate?: Date;
  currency?: string;
  customerName: string;
  billingAddress?: NormalizedAddress;
  payments: PaymentInstrumentRecord[];
  shipments: ShipmentRecord[];
}

/** The first-stage record of an order. */
export interface OrderRecord extends OrderHeader {
  customerInfo?: CustomerInfoRecord;
  productItems: OrderItemRecord[];
  orderTax?: Currency;
  orderTotal?: Currency;
}

export interface PlacedOrderItem extends OrderItemRecord {
  /** All units, after item discounts. */
  price: Currency;
  /** All units, at the list price. */
  originalPrice: Currency;
  /** What the item discounts took off. */
  discountPrice?: Currency;
  size?: string;
  color?: string;
  imageUrl?: string;
  /** The picture of a product that the shopper has designed. */
  designUrl?: string;
  bopis: boolean;
  isGiftWrapProduct: boolean;
  c_hasGiftBox: boolean;
  c_isVGC: boolean;
  c_CategoryCode?: string;
  c_standardPrice?: number;
  c_dateEDDFilled?: string;
  c_defaultEDDShippingMethod?: string;
  c_giftRecipientEmail?: string;
}

export interface PlacedOrderShipment extends ShipmentRecord {
  /** Month/day/year. */
  estDelivery?: string;
}

export interface PlacedOrder extends OrderRecord {
  /** The bag that it was. */
  basketId?: string;
  productItems: PlacedOrderItem[];
  shipments: PlacedOrderShipment[];
  /** Automatic and gift-box discounts; coupons have no entry. */
  promos: CartPromo[];
  fullName?: string;
  /** Present when something is to be collected at a store. */
  pickup?: { storeId: string };
  subtotal: Currency;
  shipping: Currency;
  tax: Currency;
  total: Currency;
}

/** An order read back from the shop API. */
export interface FetchedOrder extends OrderHeader {
  customerInfo?: {
    email?: string;
    customerId?: string;
    customerNumber?: string;
    customerName?: string;
  };
  productItems: (CartItemRecord & { shipmentId?: string })[];
  subtotal?: Currency;
  shipping?: Currency;
  tax?: Currency;
  total?: Currency;
}
