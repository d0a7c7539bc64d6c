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
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { addToCart } from '@/state/cart/addToCart';
import { endWish } from '@/state/cart/wishes';
import { useAppStore } from '@/state/hooks';
import { goToProductListItemDetailsScreen } from '@/state/productLists/goToProductListItemDetailsScreen';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';

export interface WishlistItemOptions {
  item: ProductListItem;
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
  const { product } = item;

  function open(forAdding = false) {
    // A press on "Add to bag" counts after its card has gone too, but opens nothing then.
    if (hasLeft()) return;
    if (product && openDesigner(product)) return;
    goToProductListItemDetailsScreen(navigator, item, forAdding, listId).catch(logError);
  }

  async function move(productId: string, fromListId: string) {
    const amount =
      productId === CUSTOM_GIFT_CARD_ID
        ? { c_isCustomPGC: true, c_customPGCPrice: Number(item.c_customPrice) }
        : undefined;

    const cart = await addToCart(dispatch, productId, 1, { customProperties: amount });
    wishlistMoveToBagAnalyticsEvent(item, product, getCustomerId(getState()));
    onAdded?.(cart.addedLine);
    await endWish(store, fromListId, item.id, cart);
  }

  function change(task: () => Promise<void>) {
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
    if (product && isCustomizable(product)) return open();
    if (!listId || !item.id) return;
    const productId = getProductIdForAddingToCart(item);
    if (!productId) return open(true);
    change(() => move(productId, listId));
  }

  return { isBusy: isRunning, failure, openItem: () => open(), moveToBag, remove };
}
