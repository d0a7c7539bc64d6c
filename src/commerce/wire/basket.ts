import type { AddressDocument } from './address';
import type { CustomerDocument } from './customer';
import type { PaymentInstrumentDocument } from './payment';
import type { ShipmentDocument } from './shipment';

export interface PriceAdjustmentDocument {
  price_adjustment_id?: string;
  promotion_id?: string;
  coupon_code?: string;
  item_text?: string;
  /** Negative for a discount. */
  price: number;
  applied_discount?: { amount?: number; percentage?: number; type?: string };
}

export interface CouponItemDocument {
  coupon_item_id?: string;
  code?: string;
  valid?: boolean;
  status_code?: string;
}

interface OptionItemDocument {
  option_id: string;
  option_value_id: string;
  item_text?: string;
}

/** The custom attributes that a bag line takes over from the backend's (`commerce/cart/lineAttributes.ts`). */
export interface LineAttributes {
  c_CategoryCode?: string;
  /** JSON texts; the first holds a monogram's initials under `TX`. */
  c_cyoAttributeSets?: string[];
  c_cyoProductId?: string;
  c_cyoShellID?: string;
  c_fluidImageURL?: string;
  c_fluidRecipeId?: string;
  /** The pick-up store. */
  c_fromStoreId?: string;
  c_gcPrice?: number;
  c_giftFrom?: string;
  c_giftRecipientEmail?: string;
  c_giftTo?: string;
  c_greeting?: string;
  c_hasGiftBox?: boolean;
  c_IMAGE_URL?: string;
  c_isMonogramProduct?: boolean;
  c_iswgproduct?: boolean;
  c_masterProdId?: string;
  c_message1?: string;
  c_message2?: string;
  c_monogramUniqueID?: string;
  c_nextDayDelivery?: boolean;
  c_sameDayDelivery?: boolean;
  c_sender?: string;
  c_tamselProductSetID?: string;
  c_unmadeColorValue?: string;
  c_unmadeImageURL?: string;
  c_unmadeRecipeId?: string;
  c_unmadeSizeValue?: string;
  c_UPC?: string;
}

interface LineOptionDocument {
  id: string;
  name: string;
  values: { name: string; value: string }[];
}

interface LineVariantDocument {
  id: string;
  available?: boolean;
  optionValues: { name: string; value: string }[];
}

/** A line of a basket or an order. */
export interface ProductItemDocument extends LineAttributes {
  item_id?: string;
  product_id?: string;
  product_name?: string;
  item_text?: string;
  quantity?: number;
  /** The price of one unit. */
  base_price?: number;
  /** The price of all units, before discounts. */
  price?: number;
  price_after_item_discount?: number | null;
  price_after_order_discount?: number;
  price_adjustments?: PriceAdjustmentDocument[];
  option_items?: OptionItemDocument[];
  bonus_discount_line_item_id?: string;
  bonus_product_line_item?: boolean;
  inventory_id?: string;
  gift?: boolean;
  gift_message?: string;
  shipment_id?: string;
  shipping_item_id?: string;
  images?: { uri: string; alt?: string }[];
  options?: LineOptionDocument[];
  variants?: LineVariantDocument[];
  /** JSON text: the product promotions applied to the line. */
  c_appliedProductPromotion?: string;
  c_colorname?: string;
  c_dateEDDFilled?: string;
  c_defaultEDDShippingMethod?: string;
  c_delivery_option?: string;
  c_IsBopis?: boolean;
  c_isVGC?: boolean;
  c_productIntitials?: string;
  c_size?: string;
  /** The list price of all units. */
  c_standardPrice?: number;
}

/** A notice of the backend about a basket. */
export interface FlashDocument {
  type: string;
  message?: string;
  path?: string;
  details?: {
    productId?: string;
    /** The amount still due after gift cards. */
    remainingBalance?: number;
    /** Product ids joined by ",". */
    'Out of Stock Products'?: string;
  };
}

export interface BonusDiscountLineItemDocument {
  id: string;
  promotion_id?: string;
  max_bonus_items?: number;
  bonus_products?: { product_id?: string; title?: string }[];
}

/** What a basket keeps when it becomes an order. */
export interface PurchaseDocument {
  currency?: string;
  customer_info?: CustomerDocument;
  billing_address?: AddressDocument;
  product_items?: ProductItemDocument[];
  coupon_items?: CouponItemDocument[];
  order_price_adjustments?: PriceAdjustmentDocument[] | null;
  payment_instruments?: PaymentInstrumentDocument[];
  shipments?: ShipmentDocument[];
  product_sub_total?: number | null;
  product_total?: number | null;
  shipping_total?: number | null;
  tax_total?: number | null;
  /** Null until the basket has an address to be taxed by. */
  order_total?: number | null;
  creation_date?: string;
  last_modified?: string;
}

export interface BasketDocument extends PurchaseDocument {
  basket_id: string;
  _flash?: FlashDocument[];
  itemCount?: number | null;
  bonus_discount_line_items?: BonusDiscountLineItemDocument[];
  product_details?: { id: string; masterID?: string }[];
  /** JSON text: the lines that the second brand's app cannot sell. */
  c_nonTamselProductsToWishlist?: string;
  /** JSON text: the ids of the customised products that were dropped. */
  c_removedCYOUnmadeProducts?: string;
  /** The order number reserved for a payment made on a provider's page. */
  c_sfccOrderNumber?: string;
  /** JSON text: the white-glove products that were moved to the wishlist. */
  c_wgProductsToWishList?: string;
}

export interface BasketsResult {
  total?: number;
  baskets?: BasketDocument[];
}
