/*
 * Builds a finished cart line from three sources: the first-stage record, the basket's raw line
 * and the product, of which the last two may be missing. `completeLine` spreads them into one
 * object, so the order decides where they share a name: the product's flags replace the record's
 * members, the picked line attributes replace those, and the prices and the members named after
 * them win over all before. Moving a spread can therefore change values without any type error.
 */
import { pick } from 'es-toolkit/object/pick';
import { isGiftBoxId } from '@/commerce/cart/giftWrap';
import { LINE_ATTRIBUTES } from '@/commerce/cart/lineAttributes';
import { reduceImageSize } from '@/commerce/cart/reduceImageSize';
import { amountOf } from '@/commerce/normalizers/money';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import { isShortOf, stockOf } from '@/commerce/products/stockOf';
import type { AppliedProductPromotion, CartItem, CartItemRecord } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductItemDocument } from '@/commerce/wire/basket';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { parseJson } from '@/foundation/utils/parseJson';

/**
 * With a price of 100, a discounted price of 80, a standard price of 120 and two units, the line
 * costs 80, its list price is 120, its unit list price 120 / 2 = 60 and its reported price 80.
 */
function linePrices(line: Partial<ProductItemDocument>) {
  const price = amountOf(line.price);
  const discounted = amountOf(line.price_after_item_discount);
  const standard = amountOf(line.c_standardPrice) ?? price;
  const afterOrderDiscount = amountOf(line.price_after_order_discount) ?? discounted;
  const unitPrice = amountOf(line.base_price);
  // Compared with undefined, so that a discount to 0 still counts. Both amounts have been rounded
  // by `amountOf`, so floating-point residue can't pass for a markdown.
  const isMarkedDown = discounted !== undefined && discounted !== standard;
  // Kept as money because its decimal value is divided below: 0.3 / 3 gives 0.1, where plain
  // numbers would give 0.09999999999999999. A quantity of 0 or none divides by 1.
  const originalPrice = makeCurrency({ value: standard });
  return {
    price: makeCurrency({ value: isMarkedDown ? discounted : price }),
    originalPrice,
    unitPrice: makeCurrency({ value: unitPrice }),
    unitOriginalPrice: makeCurrency({
      value: isMarkedDown ? originalPrice.value.div(line.quantity || 1) : unitPrice,
    }),
    brazePrice: afterOrderDiscount ? makeCurrency({ value: afterOrderDiscount }) : undefined,
  };
}

function productFlags(product?: NormalizedProduct, storeId?: string) {
  // Availability has three states: it stays undefined while the stock is unknown, so that unknown
  // does not read as sold out. Both calls get the store id, so that they judge the same stock.
  return {
    available: stockOf(product, storeId) === undefined ? undefined : !isShortOf(product, 1, storeId),
    backorderable: product?.backorderable,
    isCustomizable: Boolean(product && isCustomizable(product)),
    displayFindInStore: Boolean(product?.c_displayFindInStoreOption),
    c_giftwrappable: Boolean(product?.c_giftwrappable),
    c_isDonationProduct: Boolean(product?.c_isDonationProduct),
    c_isGiftCardProduct: Boolean(product?.c_isGiftCardProduct),
    c_isVirtualGiftCard: Boolean(product?.c_isVirtualGiftCard),
  };
}

/** A text that cannot be read costs the line its promotion messages, not the shopper the whole bag. */
function appliedPromotions(text?: string): AppliedProductPromotion[] | undefined {
  // Valid JSON need not be a list: the text `null` can be parsed, yet has nothing to map over.
  const promotions = parseJson(text);
  return Array.isArray(promotions) ? promotions : undefined;
}

/** Adds the retailer's attributes and the display prices to a first-stage line. */
export function completeLine(
  item: CartItemRecord,
  line: Partial<ProductItemDocument> = {},
  product?: NormalizedProduct,
): CartItem {
  const optionItems = line.option_items?.map(({ option_id, option_value_id, item_text }) => ({
    id: option_id,
    value: option_value_id,
    text: item_text,
  }));
  // The `Boolean` members stand after `pick`, so that they replace any raw value it brings under
  // the same name, and a missing flag reads as false. An empty list of option items becomes
  // undefined.
  return {
    ...item,
    ...productFlags(product, line.c_fromStoreId),
    isGiftWrapProduct: isGiftBoxId(item.productId) || Boolean(product?.isGiftWrapProduct),
    ...pick(line, LINE_ATTRIBUTES),
    ...linePrices(line),
    options: line.options,
    variants: line.variants,
    optionItems: optionItems?.length ? optionItems : undefined,
    shipmentId: line.shipment_id,
    bopis: Boolean(line.c_fromStoreId),
    gift: Boolean(line.gift),
    c_hasGiftBox: Boolean(line.c_hasGiftBox),
    c_isMonogramProduct: Boolean(line.c_isMonogramProduct),
    c_iswgproduct: Boolean(line.c_iswgproduct),
    c_nextDayDelivery: Boolean(line.c_nextDayDelivery),
    c_sameDayDelivery: Boolean(line.c_sameDayDelivery),
    c_appliedProductPromotion: appliedPromotions(line.c_appliedProductPromotion),
    c_fluidImageURL: reduceImageSize(line.c_fluidImageURL, '1200', '1200', '540', '540'),
  };
}
