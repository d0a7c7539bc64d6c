/*
 * Describes one priced line of a basket or order for the shop API. Prices come ready from the
 * pricing, while the shipment and delivery members are derived from the line's store and the
 * basket around it. The colour and size readers and the discount builder are exported for use
 * elsewhere.
 */
import { variantImageUrl } from '@/sandbox/images/imageUrl';
import { findOptionValue } from '@/sandbox/shop/baskets/linePrices';
import { isWhiteGlove } from '@/sandbox/shop/baskets/products';
import {
  courierCarries,
  PICK_UP_METHOD_ID,
  shippingMethodOfLine,
} from '@/sandbox/shop/baskets/shippingMethods';
import type { Basket, Discount, PricedLine } from '@/sandbox/shop/types';
import { unlessEmpty } from './unlessEmpty';

/**
 * Discounts are held as positive amounts but sent as negative prices: 5 off becomes -5.
 */
export const adjustmentDocument = ({ promotionId, text, amount, couponCode }: Discount) => ({
  promotion_id: promotionId,
  item_text: text,
  price: amount.negated().toNumber(),
  coupon_code: couponCode,
});

export const colourOf = ({ product, variant }: PricedLine) => variant.values[product.colourAttributeId];

/**
 * Joins the values of all attributes with "size" in their name, in any letter case. Values '32'
 * and '30' give '32 30', and a variant with no such attribute gives undefined instead of an empty
 * string.
 */
export const sizeOf = ({ variant }: PricedLine) =>
  Object.entries(variant.values)
    .flatMap(([attribute, value]) => (/size/i.test(attribute) ? value : []))
    .join(' ') || undefined;

const optionItems = ({ line, product }: PricedLine) =>
  line.options.map((option) => {
    // An option value that isn't found leaves the text out, but the item still carries both ids.
    const value = findOptionValue(product, option);
    return {
      option_id: option.id,
      option_value_id: option.valueId,
      item_text: value && `${value.optionName}: ${value.name}`,
    };
  });

const appliedPromotions = ({ discounts }: PricedLine) =>
  unlessEmpty(discounts.map(({ text }) => ({ name: text, showMessageInCart: true })));

export function lineDocument(basket: Basket, priced: PricedLine, origin: string) {
  const { line, product, variant } = priced;
  // The key must keep this exact spelling to match the custom attribute. Initials 'AB' become the
  // single string '{"TX":"AB"}' inside an array.
  const initials = line.custom.c_productIntitials;
  // The position of the custom spread matters: the client's attributes can replace
  // c_cyoAttributeSets above it but none of the members below it. A line belongs to the 'bopis'
  // shipment only if both it and the basket name a store, whereas c_IsBopis looks at the line
  // alone.
  return {
    c_cyoAttributeSets: initials ? [JSON.stringify({ TX: initials })] : undefined,
    ...line.custom,
    item_id: line.id,
    product_id: variant.id,
    product_name: product.name,
    item_text: product.name,
    quantity: line.quantity,
    shipment_id: line.storeId && basket.pickUpStoreId ? 'bopis' : 'me',
    gift: line.gift,
    base_price: priced.unitPrice.toNumber(),
    price: priced.price.toNumber(),
    price_after_item_discount: priced.afterItemDiscount.toNumber(),
    price_after_order_discount: priced.afterOrderDiscount.toNumber(),
    price_adjustments: unlessEmpty(priced.discounts.map(adjustmentDocument)),
    tax: priced.tax?.toNumber() ?? null,
    option_items: unlessEmpty(optionItems(priced)),
    c_standardPrice: priced.listPrice.toNumber(),
    c_appliedProductPromotion: JSON.stringify(appliedPromotions(priced)),
    c_IMAGE_URL: variantImageUrl(origin, product, variant),
    c_UPC: variant.upc,
    c_CategoryCode: product.custom.c_CategoryCode ?? product.categoryIds[0],
    c_colorname: colourOf(priced),
    c_size: sizeOf(priced),
    c_iswgproduct: isWhiteGlove(product),
    c_IsBopis: Boolean(line.storeId),
    c_fromStoreId: line.storeId,
    c_sameDayDelivery: courierCarries(basket, line, 'sameDay'),
    c_nextDayDelivery: courierCarries(basket, line, 'nextDay'),
    c_defaultEDDShippingMethod: line.storeId ? PICK_UP_METHOD_ID : shippingMethodOfLine(basket, line).id,
  };
}
