import { groupBy } from 'es-toolkit/array/groupBy';
import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import { isCoupon } from '@/commerce/cart/coupons';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import { pullStoreFromCart } from '@/commerce/cart/pickup';
import type { NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import { isEqual } from '@/foundation/utils/isEqual';
import { describeLines, type OrderPart } from './orderParts';

type Bag = Pick<NormalizedCart, 'items' | 'promos'>;

/** What of an order the checkout's steps do not change. */
type BagPart = Extract<OrderPart, 'items' | 'store' | 'promoCodes'>;

/** The bag as the shopper knows it: by product, by promo code, and of the pick-ups their store, each as a text to compare. */
export type KnownBag = Record<BagPart, Record<string, string>>;

export function describeBag({ items, promos }: Bag): KnownBag {
  const storeId = pullStoreFromCart({ items });
  const codes = promos.filter((promo) => isCoupon(promo) && promo.valid).map(({ code }) => code);
  return {
    // The gift boxes follow from the lines that are packed in one.
    items: mapValues(
      groupBy(removeGiftWrapItems(items), ({ productId }) => productId),
      describeLines,
    ),
    store: storeId ? { [DeliveryOption.Store]: storeId } : {},
    promoCodes: Object.fromEntries(codes.map((code) => [code, code])),
  };
}

/** What the ids stand for in the bag: each names a line, a product, a shipment or a promo code. */
function findSubjects({ items, promos }: Bag, ids: string[]): string[] {
  const isNamed = (...names: (string | undefined)[]) => names.some((name) => name && ids.includes(name));
  return [
    ...items
      .map(({ itemId, productId, bopis }) => [itemId, productId, bopis ? DeliveryOption.Store : ''])
      .filter((names) => isNamed(...names))
      .flatMap(([, ...subjects]) => subjects),
    ...promos.filter(({ id, code }) => isNamed(id, code.toLowerCase())).map(({ code }) => code),
  ];
}

/** The shopper knows what they have changed themselves, though the answer may tell of more. */
export function withOwnChange(known: KnownBag, ids: string[], before: Bag, after: Bag): KnownBag {
  const own = [before, after].flatMap((bag) => findSubjects(bag, ids));
  const latest = describeBag(after);
  const renew = (part: BagPart) => ({ ...omit(known[part], own), ...pick(latest[part], own) });
  return { items: renew('items'), store: renew('store'), promoCodes: renew('promoCodes') };
}

export function findNews(known: KnownBag, cart: Bag): BagPart[] {
  const latest = describeBag(cart);
  return (Object.keys(latest) as BagPart[]).filter((part) => !isEqual(latest[part], known[part]));
}
