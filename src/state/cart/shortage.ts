import { uniq } from 'es-toolkit/array/uniq';
import { sumBy } from 'es-toolkit/math/sumBy';
import { pullStoreFromCart } from '@/commerce/cart/pickup';
import { faultOf } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { isItemNotAvailable } from '@/commerce/payments/isItemNotAvailable';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import { isShortOf, stockOf } from '@/commerce/products/stockOf';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { NewLine } from '@/commerce/types';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';

/** The product with what there is of it: online and, for a pick-up, in its store. */
export const readStock = (productId: string, storeId?: string): Promise<NormalizedProduct> =>
  storeId
    ? commerceDataSource.getAvailableStoreProduct(productId, storeId)
    : commerceDataSource.fetchProduct(productId);

/** Says how many a line can have at most. */
export function describeStock(product: NormalizedProduct, storeId?: string): string {
  const count = stockOf(product, storeId);
  if (!storeId) return count ? string(keys.cart.onlySoManyLeft, { count }) : string(keys.cart.noneLeft);
  if (count) return string(keys.cart.storeHasOnly, { count });
  return string(stockOf(product) ? keys.cart.storeHasNoneToDeliver : keys.cart.storeHasNone);
}

/**
 * The bag has one pick-up store, which a line takes all the others along to. Refuses unless these, too, are there or, without
 * a store, can be delivered.
 */
export async function assertPickUpsCanMove(
  items: CartItem[],
  storeId?: string,
  itemId?: string,
): Promise<void> {
  const moving = items.filter(
    (line) => line.bopis && line.c_fromStoreId !== storeId && line.itemId !== itemId,
  );
  if (moving.length === 0) return;

  const ids = uniq(moving.map(({ productId }) => productId));
  const products = await (storeId
    ? commerceDataSource.getAvailableStoreProduct(ids, storeId)
    : commerceDataSource.fetchProducts(ids));
  const together = items.filter((line) => moving.includes(line) || line.c_fromStoreId === storeId);
  const shortages = products.flatMap((product) => {
    const lines = together.filter(({ productId }) => productId === product.id);
    const quantity = sumBy(lines, (line) => line.quantity);
    return isShortOf(product, quantity, storeId)
      ? [`${lines[0]?.title}: ${describeStock(product, storeId)}`]
      : [];
  });
  if (shortages.length > 0) throw new ExplainedError(shortages.join('\n'));
}

/**
 * For a line that is to wait at the store. It takes the other pick-ups along, but none that another device has moved since the
 * shopper saw the bag.
 */
export async function assertPickUpsCanFollow(
  storeId: string,
  seen: CartItem[],
  items: CartItem[],
  itemId?: string,
): Promise<void> {
  const latest = pullStoreFromCart({ items });
  if (latest && latest !== storeId && latest !== pullStoreFromCart({ items: seen }))
    throw new ExplainedError(string(keys.cart.pickUpsMoved));
  await assertPickUpsCanMove(items, storeId, itemId);
}

/** The shop has refused a line because there is not enough of its product. */
export class ShortageError extends ExplainedError {
  readonly isSoldOut: boolean;

  constructor(product: NormalizedProduct, storeId: string | undefined, cause: unknown) {
    super(describeStock(product, storeId), { cause });
    this.isSoldOut = !stockOf(product, storeId);
  }
}

/** Has a refusal of the line for want of stock say how much there is. */
export const explainShortage =
  ({ productId, fromStoreId }: Partial<NewLine> = {}) =>
  async (refusal: unknown): Promise<never> => {
    if (!isItemNotAvailable(refusal)) throw refusal;
    // Of several lines, the refusal names the one that is short.
    const shortId = faultOf(refusal)?.arguments?.productId ?? productId;
    const product = await readStock(String(shortId), fromStoreId).catch(recordFailure);
    // Of gift cards, some amounts run out.
    throw product && !isGiftCard(product) ? new ShortageError(product, fromStoreId, refusal) : refusal;
  };
