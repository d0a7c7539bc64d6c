import partition from 'lodash/partition';
import uniqBy from 'lodash/uniqBy';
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

/** Where the wishes of a guest who has signed in wait for that member's list, whoever shops meanwhile. */
const owedKey = (customerId: string) => `${STORAGE_KEY}_${customerId}`;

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

const readItems = async (key: string) => parseItems((await storage.getItem(key)) || '[]');

const writeItems = (key: string, items: ProductListItem[]) =>
  items.length > 0 ? storage.setItem(key, JSON.stringify(items)) : storage.removeItem(key);

async function read(): Promise<ProductList> {
  const items = await readItems(STORAGE_KEY);
  if (items) guestWishlist = listOf(items);
  return guestWishlist;
}

async function write(items: ProductListItem[]): Promise<ProductList> {
  await writeItems(STORAGE_KEY, items);
  guestWishlist = listOf(items);
  return guestWishlist;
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

async function handOver(customerId: string): Promise<ProductListItem[]> {
  const { items } = await read();
  const owed = uniqBy([...((await readItems(owedKey(customerId))) ?? []), ...items], 'id');
  await writeItems(owedKey(customerId), owed);
  await write([]);
  return owed;
}

/** The wishlist that a guest keeps on the device. Each operation gives the list as it then stands. */
export const GuestWishlist = {
  storageKey: STORAGE_KEY,
  load: () => inTurn(read),
  clear: () => inTurn(() => write([])),
  /** Makes the wishes the member's, and gives all that have yet to reach that member's list. */
  handOver: (customerId: string) => inTurn(() => handOver(customerId)),
  keepOwed: (customerId: string, items: ProductListItem[]) => writeItems(owedKey(customerId), items),
  addItem: (productId: string, customPrice?: CustomPrice, product?: NormalizedProduct) =>
    withPlainFailure(() => inTurn(() => add(productId, customPrice, product))),
  removeItem: (itemId: string) => withPlainFailure(() => inTurn(() => remove(itemId))),
};
