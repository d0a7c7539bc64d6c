import { differenceBy } from 'es-toolkit/array/differenceBy';
import { isRefusal } from '@/commerce/client/errors';
import { getWishedId } from '@/commerce/productLists/listItems';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { recordFailure } from '@/platform/failures/recordFailure';
import { GuestWishlist } from './GuestWishlist';
import { memberList } from './memberList';

/**
 * Moves the guest's items to the member's wish list, and gives that list as it then stands. What the shop has yet to take,
 * or no longer sells, is on it all the same: it stays on the device, and this member's next merge goes on from there.
 */
export async function mergeGuestWishlist(customerId: string, wishList: ProductList): Promise<ProductList> {
  const { addItem } = memberList(customerId, wishList.id);
  const sent: ProductListItem[] = [];

  async function send(owed: ProductListItem[]) {
    for (const { productId, c_customPrice } of owed) {
      const item = await addItem({ productId, ...(c_customPrice && { c_customPrice }) }).catch((error) => {
        // The shop takes the others.
        if (!isRefusal(error)) throw error;
      });
      if (item) sent.push(item);
    }
  }

  const owed = differenceBy(await GuestWishlist.handOver(customerId), wishList.items, ({ productId }) =>
    getWishedId(productId),
  );
  await send(owed).catch(recordFailure);
  const left = differenceBy(owed, sent, ({ productId }) => productId);
  await GuestWishlist.keepOwed(customerId, left);
  return { ...wishList, items: [...left, ...sent, ...wishList.items] };
}
