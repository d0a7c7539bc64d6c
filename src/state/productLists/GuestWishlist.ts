import difference from 'lodash/difference';
import isPlainObject from 'lodash/isPlainObject';
import uniqBy from 'lodash/uniqBy';
import { afLogAddToWishlist } from '@/analytics/attribution/AfLogEvents';
import { wishlistAddAnalyticsEvent } from '@/analytics/events/wishlist';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { withProducts } from '@/commerce/productLists/listProducts';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { parseJson } from '@/foundation/utils/parseJson';
import { storage } from '@/platform/storage/storage';
import { createQueue } from '@/platform/utils/createQueue';
import { type CustomPrice, customPriceField, requireListProduct } from './newListItem';

const STORAGE_KEY = 'GUEST_WISHLIST_ITEMS';

/** Where the wishes of a guest who has signed in wait for that member's list, whoever shops meanwhile. */
const owedKey = (customerId: string) => `${STORAGE_KEY}_${customerId}`;

/** Each operation goes by the list as the one before left it: a heart, too, that is pressed while the list loads. */
const inTurn = createQueue();

/** Without the products that earlier versions kept, since what they cost is the shop's to say. */
async function readItems(key: string): Promise<ProductListItem[]> {
  const stored = parseJson(await storage.getItem(key));
  return Array.isArray(stored) ? stored.filter(isPlainObject).map(({ product: _, ...item }) => item) : [];
}

const writeItems = (key: string, items: ProductListItem[]) =>
  items.length > 0 ? storage.setItem(key, JSON.stringify(items)) : storage.removeItem(key);

/** The items that are still sold, as a member's list has them. One whose product cannot be read stays without it. */
async function load(): Promise<ProductList> {
  const items = await readItems(STORAGE_KEY);
  const ids = items.map(({ productId }) => productId);
  const unread: string[] = [];
  const read = () =>
    commerceDataSource.fetchAvailableProducts(ids, undefined, undefined, (batch) => unread.push(...batch));
  const products = ids.length > 0 ? await read() : [];
  const list = {
    id: GUEST_WISH_LIST_ID,
    name: 'Guest Wishlist',
    description: 'Guest wishlist products',
    type: 'custom_1',
    public: false,
    items,
  };
  return withProducts(list, products, difference(ids, unread));
}

async function add(
  productId: string,
  customPrice: CustomPrice,
  known?: NormalizedProduct,
): Promise<ProductListItem & { product: NormalizedProduct }> {
  const items = await readItems(STORAGE_KEY);
  const product = await requireListProduct(productId, known);
  const held = items.find(({ id }) => id === productId);
  if (held) return { ...held, product };

  const item: ProductListItem = {
    id: productId,
    productId,
    public: false,
    purchasedQuantity: 0,
    quantity: 1,
    type: 'product',
    ...customPriceField(customPrice),
  };
  await writeItems(STORAGE_KEY, [...items, item]);
  wishlistAddAnalyticsEvent({ ...item, product }, product);
  afLogAddToWishlist(product);
  return { ...item, product };
}

async function remove(itemId: string): Promise<void> {
  const items = await readItems(STORAGE_KEY);
  await writeItems(
    STORAGE_KEY,
    items.filter(({ id }) => id !== itemId),
  );
}

async function handOver(customerId: string): Promise<ProductListItem[]> {
  const key = owedKey(customerId);
  const owed = uniqBy([...(await readItems(key)), ...(await readItems(STORAGE_KEY))], 'id');
  await writeItems(key, owed);
  await storage.removeItem(STORAGE_KEY);
  return owed;
}

/** The wishlist that a guest keeps on the device: its ids, and the amounts chosen for gift cards. */
export const GuestWishlist = {
  storageKey: STORAGE_KEY,
  load: () => inTurn(load),
  /** Makes the wishes the member's, and gives all that have yet to reach that member's list. */
  handOver: (customerId: string) => inTurn(() => handOver(customerId)),
  keepOwed: (customerId: string, items: ProductListItem[]) => writeItems(owedKey(customerId), items),
  addItem: (productId: string, customPrice?: CustomPrice, product?: NormalizedProduct) =>
    withPlainFailure(() => inTurn(() => add(productId, customPrice, product))),
  removeItem: (itemId: string) => withPlainFailure(() => inTurn(() => remove(itemId))),
};
