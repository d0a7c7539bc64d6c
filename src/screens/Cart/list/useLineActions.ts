/*
 * Gives a bag line its handlers, and a flag for as long as the line is on its way out. Removing
 * and moving go through the same useRunning, so isLeaving covers both. Editing only opens a page
 * and stays outside it.
 */
import { cartItemEditAnalyticsEvent, cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import type { CartItem } from '@/commerce/records/cart';
import { getPageProductId } from '@/features/bag/CartItem/lineRules';
import { toProduct } from '@/foundation/destinations/product';
import { useRunning } from '@/foundation/hooks/useRunning';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { removeCartItem } from '@/state/cart/removeCartItem';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { moveToWishlist } from '@/state/cart/wishes';
import { useAppStore } from '@/state/hooks';

/** What can be done with a whole line: remove it, move it to the wishlist, or edit it on its product's page. */
export function useLineActions(line: CartItem, customerId: string | undefined, onMoved: () => void) {
  const store = useAppStore();
  const { dispatch } = store;
  const navigator = useNavigator();
  const [isLeaving, run] = useRunning();
  const { itemId, productId } = line;

  async function remove() {
    // A line with bopis set is taken out by an update to quantity 0 that also clears its store.
    // Other lines are removed outright.
    if (line.bopis) await updateCartItem(dispatch, itemId, { quantity: 0, c_fromStoreId: null });
    else await removeCartItem(dispatch, itemId);
    // Reached only once the request has succeeded: if it throws, nothing is announced or counted
    // as removed.
    sayRemoved(line.title);
    cartRemovalAnalyticsEvent(line, customerId);
  }

  async function handleWishlistPress() {
    await moveToWishlist(store, line);
    cartRemovalAnalyticsEvent(line, customerId);
    // Comes last, so the caller hears of a move only when it is done.
    onMoved();
  }

  function handleEdit() {
    cartItemEditAnalyticsEvent(line, customerId);
    // The page's id is worked out from the line and may differ from productId, so productId goes
    // along to preselect the variant, and itemId to say which line is being edited.
    void navigator.open(
      ...toProduct(getPageProductId(line), {
        preselectedVariantID: productId,
        editCartItemMode: true,
        editableCartItemID: itemId,
      }),
    );
  }

  return {
    isLeaving,
    handleRemove: () => run(remove),
    handleMove: () => run(handleWishlistPress),
    handleEdit,
  };
}
