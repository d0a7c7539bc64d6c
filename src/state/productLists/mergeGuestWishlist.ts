import differenceBy from 'lodash/differenceBy';
import { isRefusal } from '@/commerce/client/errors';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { recordFailure } from '@/platform/failures/recordFailure';
import { GuestWishlist } from './GuestWishlist';
import { memberList } from './memberList';

/**
 * Moves the guest's items to the member's wish list, and gives that list as it then stands. An item stays on the device
 * until it has arrived, and this member's next merge goes on from there.
 */
export async function mergeGuestWishlist(customerId: string, wishList: ProductList): Promise<ProductList> {
  const { addItem } = memberList(customerId, wishList.id);
  const sent: ProductListItem[] = [];

  async function send(owed: ProductListItem[]) {
    for (const { productId, c_customPrice } of owed) {
      const item = await addItem({ productId, ...(c_customPrice && { c_customPrice }) }).catch((error) => {
        // The shop does not sell this one now, and takes the others.
        if (!isRefusal(error)) throw error;
      });
      if (item) sent.push(item);
    }
  }

  try {
    const owed = differenceBy(await GuestWishlist.handOver(customerId), wishList.items, 'productId');
    await send(owed).catch(recordFailure);
    await GuestWishlist.keepOwed(customerId, differenceBy(owed, sent, 'productId'));
  } catch (error) {
    // The lists are shown all the same.
    recordFailure(error);
  }
  return { ...wishList, items: [...sent, ...wishList.items] };
}
