import type { CartItem } from '@/commerce/records/cart';
import type { LineAttributes } from '@/commerce/wire/basket';

/** Whether the shopper has chosen it. The rest is the catalogue's, or follows from a choice. */
const IS_CHOSEN: Record<keyof LineAttributes, boolean> = {
  c_CategoryCode: false,
  c_cyoAttributeSets: true,
  c_cyoProductId: false,
  c_cyoShellID: false,
  c_fluidImageURL: false,
  c_fluidRecipeId: true,
  c_fromStoreId: false,
  c_gcPrice: true,
  c_giftFrom: true,
  c_giftRecipientEmail: true,
  c_giftTo: true,
  c_greeting: true,
  c_hasGiftBox: true,
  c_IMAGE_URL: false,
  c_isMonogramProduct: false,
  c_iswgproduct: false,
  c_masterProdId: false,
  c_message1: true,
  c_message2: true,
  c_monogramUniqueID: false,
  c_nextDayDelivery: false,
  c_sameDayDelivery: false,
  c_sender: true,
  c_tamselProductSetID: false,
  c_unmadeColorValue: false,
  c_unmadeImageURL: false,
  c_unmadeRecipeId: true,
  c_unmadeSizeValue: false,
  c_UPC: false,
};

/** What a bag line takes over from the backend's. */
export const LINE_ATTRIBUTES = Object.keys(IS_CHOSEN) as (keyof LineAttributes)[];

/** What the shopper has said of a line, and approves with an order. */
export const LINE_CHOICES: (keyof CartItem)[] = [
  'productId',
  'quantity',
  'bopis',
  'optionItems',
  ...LINE_ATTRIBUTES.filter((name) => IS_CHOSEN[name]),
];
