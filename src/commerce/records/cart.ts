import type { FlashDocument, LineAttributes } from '@/commerce/wire/basket';
import type { Currency, FreeShippingProgress } from '@/foundation/money/types';
import type { NormalizedAddress } from './address';
import type { CustomerInfoRecord } from './customer';
import type { NormalizedPayment, PaymentInstrumentRecord } from './payment';
import type { NormalizedProduct, ProductImage, ProductOption, VariantRecord } from './product';
import type { NormalizedShipment, ShipmentRecord } from './shipment';

/** A coupon, an automatic order discount or a discount on gift boxes. */
export interface CartPromo {
  /** The coupon item's id, else the promotion's. */
  id?: string;
  /** "implicit" for an automatic discount. */
  code: string;
  valid: boolean;
  /** Negative for a discount. */
  value?: Currency;
  text?: string;
  /** Gift boxing is free. */
  isGiftBoxPromo?: boolean;
  status?: string;
}

export interface LinePromotion {
  id: string;
  text?: string;
  price?: Currency;
}

export interface AppliedProductPromotion {
  name?: string;
  showMessageInCart?: boolean;
  overridePromoNameInCart?: string;
}

interface CartOptionItem {
  id: string;
  value: string;
  text?: string;
}

/** The first-stage record of a line, in which `price` is the price of one unit. */
export interface CartItemRecord {
  itemId: string;
  productId: string;
  title: string;
  handle: string;
  quantity: number;
  itemText?: string;
  price?: Currency;
  originalPrice?: Currency;
  /** All units, before discounts. */
  totalPrice?: Currency;
  promotions?: LinePromotion[];
  bonusDiscountLineItemId?: string;
  images?: ProductImage[];
  description?: string;
  brand?: string;
  available?: boolean;
  options?: ProductOption[];
  variants?: VariantRecord[];
}

export interface CartItem extends CartItemRecord, LineAttributes {
  /** All units, after item discounts. */
  price: Currency;
  /** All units, at the list price. */
  originalPrice: Currency;
  unitPrice?: Currency;
  unitOriginalPrice?: Currency;
  /** All units, after item and order discounts. */
  brazePrice?: Currency;
  shipmentId?: string;
  optionItems?: CartOptionItem[];
  c_appliedProductPromotion?: AppliedProductPromotion[];

  // The lines of `CartNormalized.cart` have none of these flags.
  /** The line is picked up in a store. */
  bopis?: boolean;
  backorderable?: boolean;
  displayFindInStore?: boolean;
  gift?: boolean;
  isBasketCallData?: boolean;
  /** The shop sells the product no more, neither online nor in its stores. */
  isWithdrawn?: boolean;
  /** The product is made to the shopper's own design. */
  isCustomizable?: boolean;
  /** The line is the gift boxes themselves. */
  isGiftWrapProduct?: boolean;
  c_giftwrappable?: boolean;
  c_isDonationProduct?: boolean;
  c_isGiftCardProduct?: boolean;
  c_isVirtualGiftCard?: boolean;
}

export interface BonusDiscountLineItem {
  id: string;
  maxBonusItems: number;
  promotionId?: string;
  bonusProducts: { id: string; title: string }[];
}

/** The lines that the second brand's app cannot sell. */
export interface NonTamselItems {
  productIDs: string[];
  productImgURLs: Record<string, string>;
}

interface Cart {
  id: string;
  creationDate?: Date;
  lastModified?: Date;
  customerInfo?: CustomerInfoRecord;
  billingAddress?: NormalizedAddress;
  /** The lines' products, their masters and the bonus products. */
  productDetails?: NormalizedProduct[];
  bonusDiscountLineItems?: BonusDiscountLineItem[];
  promos: CartPromo[];
  subtotal?: Currency;
  shipping?: Currency;
  tax?: Currency;
  total?: Currency;
  /** The bag is the answer of a basket check. */
  isBasketCallData?: boolean;
  nonTamselItems?: NonTamselItems;
}

/** The first-stage record of a bag. */
export interface CartRecord extends Cart {
  items: CartItemRecord[];
  shipments: ShipmentRecord[];
  payments: PaymentInstrumentRecord[];
}

export interface NormalizedCart extends Cart {
  items: CartItem[];
  shipments: NormalizedShipment[];
  payments: NormalizedPayment[];
  currency?: string;
  /** Units in the bag, gift boxes aside. */
  itemCount?: number;
  flash?: FlashDocument[];
  /** Absent once shipping costs something. */
  freeShipping?: FreeShippingProgress;
  /** JSON text: the white-glove products that were moved to the wishlist. */
  c_wgProductsToWishList?: string;
  /** JSON text: the ids of the customised products that were dropped. */
  c_removedCYOUnmadeProducts?: string;
}
