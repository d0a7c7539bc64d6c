export const defaultCurrency = 'USD';

/** The subtotal from which shipping is free. */
export const FREE_SHIPPING_LIMIT = 150;

/** The product page warns at this level and below; bag lines only below it. */
export const LOW_STOCK_LEVEL = 10;
/** The largest quantity on offer when the site settings name none. */
export const MAX_STOCK_LEVEL_DEFAULT = 30;
/** Charged for each unit of a personalised item. */
export const PERSONALIZATION_ITEM_PRICE = 10;

// Gift cards (V: virtual, P: physical) and donations.
export const MIN_ADD_AMOUNT_VALUE = 5;
export const MAX_ADD_AMOUNT_VALUE = 1000;
export const VGCDefaultAmounts: readonly number[] = [50, 100, 250, 500, 1000];
export const PGCDefaultAmounts: readonly number[] = [50, 75, 100, 125, 150, 200, 300, 400, 500, 750, 1000];
export const donationsDefaultAmounts: readonly number[] = [5, 10, 25, 50, 100, 250, 500, 1000];

/** How often a product request that was answered with 429 is sent again. */
export const MAX_PLP_LOAD_RETRY_COUNT = 3;

export const CART_GIFT_BOX_ID = '284208';
export const TRADITIONAL_GIFT_CARD_ID = '31162';
export const VIRTUAL_GIFT_CARD_ID = '3560762';
export const VIRTUAL_GIFT_CARD_MASTER_ID = 'qm-virtual-gift-card';
export const CUSTOM_GIFT_CARD_ID = '000000001010';
export const DONATION_PRODUCT_ID = 'DONATION';

export const DEFAULT_RETURN_DESCRIPTION_ASSET_ID = 'pdp-shipping-returns-app';

export const CUSTOMER_WISH_LIST_TYPE = 'wish_list';
export const GUEST_WISH_LIST_ID = 'guest_wish_list';

export const nextDayShippingMethodId = 'NextDay';
export const sameDayShippingMethodId = 'SameDay';
export const bopisShippingMethodId = 'BOPIS_Method';

/** The payment site preferences that the bag keeps as its available payments. */
export const paymentKeys = [
  'applePay',
  'payPal',
  'payPalExpress',
  'giftCard',
  'klarna',
  'klarnaExpress',
  'klarnaSettings',
] as const;

/** Why a request is rejected while the guest's basket moves to a new token. Placing an order does not count it as a failure. */
export const CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR =
  'CommerceDataSource API requestmanually rejected when updating reference guest basket';
