/*
 * Turns a chosen amount into one bag line and then reports the add. The kind of purchase decides
 * the product id and the custom properties of the line, and the cart that comes back feeds the
 * wishlist step and the cart report. The order matters: if the add or the wishlist step rejects,
 * the error goes to the caller and none of the reports below is sent.
 */
import { afLogAddToCart } from '@/analytics/attribution/AfLogEvents';
import { addToBagFromPdpAnalyticsEvent, cartCreationAnalyticsEvent } from '@/analytics/events/bag';
import { reportCartAction } from '@/analytics/monitoring/reporters';
import type { CartItemChanges } from '@/commerce/types';
import { handleAddToBagFromWishlistMode } from '@/features/product/ProductPage/bag/addSelectionToBag';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import {
  CUSTOM_GIFT_CARD_ID,
  DONATION_PRODUCT_ID,
  VIRTUAL_GIFT_CARD_ID,
} from '@/foundation/constants/commerce';
import * as attribute from '@/foundation/constants/lineAttributes';
import type { AppStore } from '@/framework/app/types';
import { addToCart } from '@/state/cart/addToCart';
import { getProductContentSelector } from '@/state/selectors/product';
import type { AmountKind } from './amountRules';
import type { GiftCardFields } from './useGiftCardForm';

export type AmountContext = Pick<
  PDPComponentProps,
  'originalProduct' | 'productFindingMethod' | 'addToBagFromWishlistMode'
>;

/**
 * The card fields come with each kind of purchase, but a donation makes no use of them and a
 * traditional card takes only the message.
 */
interface Purchase extends GiftCardFields {
  kind: AmountKind;
  amount: string;
}

/**
 * The id returned here is that of the line, which need not be the id of the product on the page.
 * Amounts arrive as text and leave as numbers, so '50' becomes 50.
 */
function lineOf(
  { kind, amount, ...fields }: Purchase,
  customPGC?: string,
): [productId: string, CartItemChanges] {
  // There is no default case, so under strict checks a new AmountKind without a line of its own
  // fails to compile.
  switch (kind) {
    case 'donation':
      return [
        DONATION_PRODUCT_ID,
        { [attribute.GIFT_CARD_GC_PRICE]: Number(amount), [attribute.IS_DONATION_PRODUCT]: true },
      ];
    case 'traditional':
      // The id from the site's settings wins. With || an empty string falls back to the constant
      // too, not only a missing value.
      return [
        customPGC || CUSTOM_GIFT_CARD_ID,
        {
          [attribute.GIFT_CARD_IS_PGC]: true,
          [attribute.GIFT_CARD_GREETING]: fields.c_message,
          [attribute.GIFT_CARD_PGC_PRICE]: Number(amount),
        },
      ];
    case 'virtual':
      // The address is taken from the confirmation field, not from c_recipientEmail. The greeting
      // is an empty string when no message was included.
      return [
        VIRTUAL_GIFT_CARD_ID,
        {
          [attribute.GIFT_CARD_IS_VGC]: true,
          [attribute.GIFT_CARD_GREETING]: fields.c_message,
          [attribute.GIFT_CARD_GIFT_TO]: fields.c_recipientName,
          [attribute.GIFT_CARD_GIFT_FROM]: fields.c_recipientSenderName,
          [attribute.GIFT_CARD_EMAIL]: fields.c_recipientEmailConfirm,
          [attribute.GIFT_CARD_GC_PRICE]: Number(amount),
        },
      ];
  }
}

/** Adds one gift card or donation, whose line carries the amount. */
export async function addAmountProductToCart(
  store: AppStore,
  page: AmountContext,
  purchase: Purchase,
): Promise<void> {
  const { originalProduct: product } = page;
  // Settings are read from the store at the moment of the add, so they may be newer than those of
  // the last render.
  const [productId, attributes] = lineOf(
    purchase,
    getProductContentSelector(store.getState()).giftCards?.customPGC,
  );
  const cart = await addToCart(store.dispatch, productId, 1, { customProperties: attributes });

  await handleAddToBagFromWishlistMode(store, page.addToBagFromWishlistMode, cart);
  // Reports both the id of the line and that of the viewed product. The event is not awaited, so
  // the caller does not wait for it.
  void addToBagFromPdpAnalyticsEvent(
    productId,
    product.id,
    product.title,
    purchase.amount,
    1,
    'basic',
    page.productFindingMethod,
  );
  afLogAddToCart(product, 1);
  reportCartAction(productId, cart);
  void cartCreationAnalyticsEvent();
}
