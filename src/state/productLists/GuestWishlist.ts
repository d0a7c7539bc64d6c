import { uniqBy } from 'es-toolkit/array/uniqBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { getWishedId } from '@/commerce/productLists/listItems';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { parseJson } from '@/foundation/utils/parseJson';
import { storage } from '@/platform/storage/storage';
import type { Wish } from './memberList';

const STORAGE_KEY = 'GUEST_WISHLIST_ITEMS';

const owedKey = (customerId: string) => `${STORAGE_KEY}_${customerId}`;

const isItem = (stored: unknown): stored is ProductListItem => isPlainObject(stored);

/** Without the products that earlier versions kept, since what they cost is the shop's to say. */
async function readItems(key = STORAGE_KEY): Promise<ProductListItem[]> {
  const stored = parseJson(await storage.getItem(key));
  return Array.isArray(stored) ? stored.filter(isItem).map(({ product: _, ...item }) => item) : [];
}

const writeItems = (items: ProductListItem[], key = STORAGE_KEY) =>
  items.length > 0 ? storage.setItem(key, JSON.stringify(items)) : storage.removeItem(key);

const wishesUnder = (key: string) => ({
  findItem: async (productId: string) =>
    (await readItems(key)).find(({ id }) => getWishedId(id) === getWishedId(productId)),

  async removeItem(itemId: string): Promise<void> {
    await writeItems(
      (await readItems(key)).filter(({ id }) => id !== itemId),
      key,
    );
  },
});

/** The wishlist that a guest keeps on the device: its ids, and the amounts chosen for gift cards. */
export const GuestWishlist = {
  storageKey: STORAGE_KEY,
  ...wishesUnder(STORAGE_KEY),

  async load(): Promise<ProductList> {
    return {
      id: GUEST_WISH_LIST_ID,
      name: 'Guest Wishlist',
      description: 'Guest wishlist products',
      type: 'custom_1',
      public: false,
      items: await readItems(),
    };
  },

  async addItem(wish: Wish): Promise<ProductListItem> {
    const item = {
      id: wish.productId,
      public: false,
      purchasedQuantity: 0,
      quantity: 1,
      type: 'product',
      ...wish,
    };
    await writeItems([...(await readItems()), item]);
    return item;
  },

  /** A guest's who has signed in, for as long as that member's list at the shop lacks them, whoever shops meanwhile. */
  owedTo: (customerId: string) => wishesUnder(owedKey(customerId)),

  /** Makes the wishes the member's, and gives all that have yet to reach that member's list. */
  async handOver(customerId: string): Promise<ProductListItem[]> {
    const key = owedKey(customerId);
    const owed = uniqBy([...(await readItems(key)), ...(await readItems())], ({ id }) => id);
    await writeItems(owed, key);
    await storage.removeItem(STORAGE_KEY);
    return owed;
  },

  keepOwed: (customerId: string, items: ProductListItem[]) => writeItems(items, owedKey(customerId)),
};
