import { isConcurrentChange, isRefusal } from '@/commerce/client/errors';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { commerceDataSource } from '@/commerce/dataSource';
import { getWishedId } from '@/commerce/productLists/listItems';
import type { ProductListItem } from '@/commerce/records/productList';
import { sleep } from '@/foundation/utils/sleep';
import { recordFailure } from '@/platform/failures/recordFailure';
import { GuestWishlist } from './GuestWishlist';

/** What a shopper wishes for: a product and, of a gift card, the amount. */
export type Wish = Pick<ProductListItem, 'productId' | 'c_customPrice'>;

const CONFLICT_RETRY_DELAY_MS = 500;

async function sendItem(listId: string, { productId, ...wish }: Wish): Promise<ProductListItem> {
  const send = () =>
    commerceDataSource.customAddItemToProductList(listId, {
      product_id: productId,
      type: 'product',
      quantity: 1,
      public: false,
      ...wish,
    });
  const item = await send().catch(async (error) => {
    // The backend takes one change to a list at a time.
    if (!isConcurrentChange(error)) throw error;
    await sleep(CONFLICT_RETRY_DELAY_MS);
    return send();
  });
  if (!item.id || !item.productId)
    throw new Error('AddItemToProductList request return incorrect response data');
  return item;
}

/**
 * A member's list at the shop, which other tabs and devices change, too, and what the device has yet to add to it. An answer
 * that was lost is settled by asking.
 */
export function memberList(customerId: string, listId: string) {
  const owed = GuestWishlist.owedTo(customerId);

  const readItems = async () =>
    (await repeatOnFailure(() => commerceDataSource.fetchProductList(customerId, listId))).items;

  const findAtShop = async (productId: string) =>
    (await readItems()).find((item) => getWishedId(item.productId) === getWishedId(productId));

  return {
    findItem: async (productId: string) => (await owed.findItem(productId)) ?? findAtShop(productId),

    addItem: (wish: Wish): Promise<ProductListItem> =>
      sendItem(listId, wish).catch(async (error) => {
        const item = isRefusal(error) ? undefined : await findAtShop(wish.productId).catch(recordFailure);
        if (!item) throw error;
        return item;
      }),

    async removeItem(itemId: string): Promise<void> {
      if (await owed.findItem(itemId)) return owed.removeItem(itemId);
      await commerceDataSource.deleteItemFromProductList(listId, itemId).catch(async (error) => {
        const items = isRefusal(error) ? undefined : await readItems().catch(recordFailure);
        if (!items || items.some(({ id }) => id === itemId)) throw error;
      });
    },
  };
}
