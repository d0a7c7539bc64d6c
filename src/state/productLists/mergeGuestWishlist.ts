import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { GuestWishlist } from './GuestWishlist';
import { listItemBody } from './newListItem';

const missingFrom = (list: ProductList, items: ProductListItem[]) =>
  items.filter(({ productId }) => productId && !list.items.some((item) => item.productId === productId));

/** Sends the items one at a time, up to the first that fails, and gives the ids of the products sent. */
async function sendItems(listId: string, items: ProductListItem[]): Promise<string[]> {
  const sent: string[] = [];
  for (const { productId, c_customPrice } of items) {
    try {
      await commerceDataSource.customAddItemToProductList(listId, listItemBody(productId, c_customPrice));
    } catch {
      break;
    }
    sent.push(productId);
  }
  return sent;
}

async function readBack(
  customerId: string,
  listId: string,
  productIds: string[],
): Promise<ProductListItem[]> {
  if (productIds.length === 0) return [];
  const list = await commerceDataSource.fetchProductList(customerId, listId, productIds);
  if (!list) throw new Error('The wish list cannot be read');
  return list.items.filter(({ productId, product }) => productIds.includes(productId) && product?.id);
}

/**
 * Copies the guest's items to the member's wish list, and gives that list as it then stands.
 * The device keeps all its items until every one of them has arrived; the next merge skips those that have.
 */
export async function mergeGuestWishlist(customerId: string, wishList: ProductList): Promise<ProductList> {
  let merged = wishList;
  try {
    const { items } = await GuestWishlist.load();
    if (items.length === 0) return wishList;

    const sent = await sendItems(wishList.id, missingFrom(wishList, items));
    merged = { ...wishList, items: [...(await readBack(customerId, wishList.id, sent)), ...wishList.items] };

    // Read again: a heart may have been pressed while the items were on their way.
    const missing = missingFrom(wishList, (await GuestWishlist.load()).items);
    if (missing.every(({ productId }) => sent.includes(productId))) await GuestWishlist.clear();
  } catch {
    // The lists are shown all the same, and the next load tries again.
  }
  return merged;
}
