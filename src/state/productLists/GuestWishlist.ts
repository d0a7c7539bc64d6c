import partition from 'lodash/partition';
import { afLogAddToWishlist } from '@/analytics/attribution/AfLogEvents';
import { wishlistAddAnalyticsEvent, wishlistProductRemovalAnalyticsEvent } from '@/analytics/events/wishlist';
import { withPlainFailure } from '@/commerce/client/errors';
import { revivePrices } from '@/commerce/products/revivePrices';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { recordFailure } from '@/platform/failures/recordFailure';
import { storage } from '@/platform/storage/storage';
import { createQueue } from '@/platform/utils/createQueue';
import { type CustomPrice, customPriceField, requireListProduct } from './newListItem';

const STORAGE_KEY = 'GUEST_WISHLIST_ITEMS';

const listOf = (items: ProductListItem[]): ProductList => ({
  id: GUEST_WISH_LIST_ID,
  name: 'Guest Wishlist',
  description: 'Guest wishlist products',
  type: 'custom_1',
  public: false,
  items,
});

/** Nothing when the text is damaged. */
function parseItems(text: string): ProductListItem[] | undefined {
  try {
    const parsed: unknown = JSON.parse(text);
    const items: ProductListItem[] = Array.isArray(parsed) ? parsed : [];
    for (const { product } of items) if (product) revivePrices(product);
    return items;
  } catch (error) {
    recordFailure(error);
    return undefined;
  }
}

let guestWishlist = listOf([]);

/** Each operation reads the list before it writes it, so two hearts pressed together must take turns. */
const inTurn = createQueue();

async function read(): Promise<ProductList> {
  const items = parseItems((await storage.getItem(STORAGE_KEY)) || '[]');
  if (items) guestWishlist = listOf(items);
  return guestWishlist;
}

async function write(items: ProductListItem[]): Promise<void> {
  await storage.setItem(STORAGE_KEY, JSON.stringify(items));
  guestWishlist = listOf(items);
}

async function add(
  productId: string,
  customPrice: CustomPrice,
  known?: NormalizedProduct,
): Promise<ProductList> {
  const { items } = await read();
  if (items.some(({ id }) => id === productId)) return guestWishlist;

  const product = await requireListProduct(productId, known);
  const item: ProductListItem = {
    id: productId,
    productId,
    product,
    public: false,
    purchasedQuantity: 0,
    quantity: 1,
    type: 'product',
    ...customPriceField(customPrice),
  };
  await write([...items, item]);
  wishlistAddAnalyticsEvent(item, product);
  afLogAddToWishlist(product);
  return guestWishlist;
}

async function remove(itemId: string): Promise<ProductList> {
  const [removed, kept] = partition((await read()).items, ({ id }) => id === itemId);
  await write(kept);
  for (const item of removed) wishlistProductRemovalAnalyticsEvent(item);
  return guestWishlist;
}

/** Lets go of the items that a member's list has taken over, or of all. */
async function clear(itemIds?: string[]): Promise<ProductList> {
  const kept = itemIds ? (await read()).items.filter(({ id }) => !itemIds.includes(id)) : [];
  if (kept.length > 0) await write(kept);
  else await storage.removeItem(STORAGE_KEY);
  guestWishlist = listOf(kept);
  return guestWishlist;
}

/** The wishlist that a guest keeps on the device. Each operation gives the list as it then stands. */
export const GuestWishlist = {
  storageKey: STORAGE_KEY,
  load: () => inTurn(read),
  clear: (itemIds?: string[]) => inTurn(() => clear(itemIds)),
  addItem: (productId: string, customPrice?: CustomPrice, product?: NormalizedProduct) =>
    withPlainFailure(() => inTurn(() => add(productId, customPrice, product))),
  removeItem: (itemId: string) => withPlainFailure(() => inTurn(() => remove(itemId))),
};
