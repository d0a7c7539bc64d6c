import { isGiftCard } from '@/commerce/products/isGiftCard';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { AppStore } from '@/framework/app/types';
import { addToProductList } from '@/state/productLists/addToProductList';
import { requireWishlistId } from '@/state/productLists/fetchProductLists';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';
import type { FilledCart } from './addLines';
import { changeBasket, latestOf, takeTurn } from './changeBasket';

// A product goes between bag and wishlist in one turn of the bag's, so that it is always in one of them.

/**
 * Takes the wish for what was added to the bag off the list, unless the line has gone back there by now: by hand, or as
 * the app cannot sell it. The add stands, also where this rejects.
 */
export const endWish = (
  { dispatch, getState }: AppStore,
  listId: string,
  listItemId: string,
  { addedLine }: FilledCart,
): Promise<void> =>
  takeTurn(async (basket) => {
    const { items } = await basket.fetchCart();
    if (items.some(({ itemId }) => itemId === addedLine?.itemId))
      await removeFromProductList(dispatch, listId, listItemId, getCustomerId(getState()));
  });

/** Wishes for what the line holds by then. The wish comes first, so that a failure cannot lose the product. */
export const moveToWishlist = (store: AppStore, pressed: CartItem): Promise<NormalizedCart> =>
  changeBasket(
    store.dispatch,
    async (basket) => {
      const listId = await requireWishlistId(store);
      const line = await latestOf(basket, pressed);
      const amount = isGiftCard(line) ? line.price.value.toString() : undefined;
      await addToProductList(store.dispatch, listId, line.productId, getCustomerId(store.getState()), amount);
      return basket.updateCartItem(line.itemId, { quantity: 0 });
    },
    { about: [pressed.itemId] },
  );
