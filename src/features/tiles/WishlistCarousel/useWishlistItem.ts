/*
 * Holds the actions of one wishlist item: open it, remove it, or move it to the bag. A move is two
 * steps, adding to the cart and then ending the wish, and the second can fail after the first has
 * succeeded. The filled cart is then remembered, so the next press repeats just the second step.
 * Moves and removals go through change, which runs them one at a time and turns a failure into the
 * message for the tile.
 */
import { useState } from 'react';
import { wishlistMoveToBagAnalyticsEvent } from '@/analytics/events/wishlist';
import { getProductIdForAddingToCart } from '@/commerce/productLists/listItems';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { CartItem } from '@/commerce/records/cart';
import type { ProductListItem } from '@/commerce/records/productList';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { CUSTOM_GIFT_CARD_ID } from '@/foundation/constants/commerce';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { keys, string } from '@/foundation/i18n/i18n';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import type { FilledCart } from '@/state/cart/addLines';
import { addToCart } from '@/state/cart/addToCart';
import { endWish } from '@/state/cart/wishes';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { goToProductListItemDetailsScreen } from '@/state/productLists/goToProductListItemDetailsScreen';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';
import { getCartItems } from '@/state/selectors/cart';

export interface WishlistItemOptions {
  item: ProductListItem;
  /**
   * While it is undefined, neither a removal nor a direct move does anything.
   */
  listId: string | undefined;
  /** The item is in the bag, and about to leave the list. */
  onAdded?: (line: CartItem | undefined) => void;
}

export function useWishlistItem({ item, listId, onAdded }: WishlistItemOptions) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const { openDesigner } = useOpenCYOInWebView();
  const { isRunning, runAlone } = useOneAtATime();
  const [failure, setFailure] = useState<string>();
  /** What a press has put into the bag without being able to end the wish. */
  const [added, setAdded] = useState<FilledCart>();
  // Checked against the present cart: once the shopper takes that line out of the bag, this turns
  // false and the next press adds again.
  const isInBag = useAppSelector(
    (state) =>
      added !== undefined && getCartItems(state).some(({ itemId }) => itemId === added.addedLine?.itemId),
  );
  const { product } = item;

  function open(forAdding = false) {
    // A press on "Add to bag" counts after its card has gone too, but opens nothing then.
    if (hasLeft()) return;
    // A product that the designer takes over does not get a page as well.
    if (product && openDesigner(product)) return;
    goToProductListItemDetailsScreen(navigator, item, forAdding, listId).catch(logError);
  }

  async function add(productId: string) {
    // A custom gift card needs its amount sent along: a c_customPrice of '150' becomes 150. Other
    // products send no custom properties.
    const amount =
      productId === CUSTOM_GIFT_CARD_ID
        ? { c_isCustomPGC: true, c_customPGCPrice: Number(item.c_customPrice) }
        : undefined;

    const cart = await addToCart(dispatch, productId, 1, { customProperties: amount });
    // Follows the awaited add, so a failed one is neither counted nor announced. It also precedes
    // the end of the wish, so the add is announced even if the wish then stays.
    wishlistMoveToBagAnalyticsEvent(item, product, getCustomerId(getState()));
    onAdded?.(cart.addedLine);
    return cart;
  }

  async function move(productId: string, fromListId: string) {
    // Reuses the earlier add if its line is still in the bag; otherwise a second press would buy
    // the item twice.
    const cart = added && isInBag ? added : await add(productId);
    await endWish(store, fromListId, item.id, cart).catch((error) => {
      // Remembers the cart, then throws on so that change still records and explains the failure.
      setAdded(cart);
      throw error;
    });
  }

  function change(task: () => Promise<void>) {
    // Clears the old message first, so it does not stand beside a new attempt.
    setFailure(undefined);
    runAlone(task).catch((error) => {
      recordFailure(error);
      setFailure(explainFailure(error));
    });
  }

  function remove() {
    if (!listId || !item.id) return;
    change(async () => {
      await removeFromProductList(dispatch, listId, item.id, getCustomerId(getState()), item);
      sayRemoved(product?.title);
    });
  }

  function moveToBag() {
    // The order matters: a customizable product opens before any id is looked up, and an item that
    // yields no id to add opens its page in adding mode. Only what is left goes straight to the
    // bag.
    if (product && isCustomizable(product)) return open();
    if (!listId || !item.id) return;
    const productId = getProductIdForAddingToCart(item);
    if (!productId) return open(true);
    change(() => move(productId, listId));
  }

  return {
    isBusy: isRunning,
    failure: isInBag && !isRunning ? string(keys.wishlist.isInBag) : failure,
    /** The sheet that shows the added line would outlast a message that goes by itself. */
    isFailureLasting: isInBag,
    openItem: () => open(),
    moveToBag,
    remove,
  };
}
