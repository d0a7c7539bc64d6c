import differenceBy from 'lodash/differenceBy';
import { isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { recordFailure } from '@/platform/failures/recordFailure';
import { addListItem } from './addListItem';
import { GuestWishlist } from './GuestWishlist';
import { listItemBody } from './newListItem';

/** Nothing when the product has been withdrawn, as the list will then never take it. */
async function send(customerId: string, listId: string, { productId, c_customPrice }: ProductListItem) {
  try {
    return await addListItem(customerId, listId, listItemBody(productId, c_customPrice));
  } catch (error) {
    if (isRefusal(error) && (await commerceDataSource.checkProduct(productId)) === false) return undefined;
    throw error;
  }
}

/** The items with their products, if these can be read. */
async function readBack(customerId: string, listId: string, items: ProductListItem[]) {
  if (items.length === 0) return items;
  const ids = items.map(({ productId }) => productId);
  const list = await commerceDataSource.fetchProductList(customerId, listId, ids).catch(recordFailure);
  return list?.items.filter(({ productId, product }) => ids.includes(productId) && product?.id) ?? items;
}

/**
 * Moves the guest's items to the member's wish list, and gives that list as it then stands. An item stays on the device
 * until it has arrived, and this member's next merge goes on from there.
 */
export async function mergeGuestWishlist(customerId: string, wishList: ProductList): Promise<ProductList> {
  const sent: ProductListItem[] = [];
  try {
    const owed = differenceBy(await GuestWishlist.handOver(customerId), wishList.items, 'productId');
    try {
      for (let item = owed[0]; item; item = owed[0]) {
        const added = await send(customerId, wishList.id, item);
        if (added) sent.push(added);
        owed.shift();
      }
    } finally {
      await GuestWishlist.keepOwed(customerId, owed);
    }
  } catch (error) {
    // The lists are shown all the same.
    recordFailure(error);
  }
  return { ...wishList, items: [...(await readBack(customerId, wishList.id, sent)), ...wishList.items] };
}
