/*
 * Gives a bag line's delivery buttons their two actions and a running flag for each. Delivery is a
 * shipment update without a store. Pick-up first needs a store, then stock in it, and leads to the
 * store finder when either is missing.
 */
import { stockOf } from '@/commerce/products/stockOf';
import type { CartItem } from '@/commerce/records/cart';
import { toCartFindStore } from '@/foundation/destinations/stores';
import { useRunning } from '@/foundation/hooks/useRunning';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { countFromPress } from '@/state/cart/changeBasket';
import { readStock } from '@/state/cart/shortage';
import { updateCartItemShipment } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { getSavedStoreId, preferredStoreSelector } from '@/state/selectors/bopis';
import { getBopisStore, getCartItems } from '@/state/selectors/cart';
import { findStoreForBag } from './findStoreRoute';

/** Switches a line between home delivery and pick-up. */
export function useDeliveryMode({ itemId, productId }: CartItem) {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const [isSwitchingToDelivery, runDeliverySwitch] = useRunning();
  const [isSwitchingToPickUp, runPickUpSwitch] = useRunning();

  const setItemToDelivery = () => runDeliverySwitch(() => updateCartItemShipment(dispatch, itemId));

  // Stock is read before the line is changed, so a store with a level of 0, or none known, leaves
  // the line as it was. The store finder then opens for the whole bag, unless the shopper has left
  // the screen during the read.
  async function getProductStoreAvailable(storeId: string) {
    if (stockOf(await readStock(productId, storeId), storeId)) {
      await updateCartItemShipment(dispatch, itemId, storeId);
    } else if (!hasLeft()) {
      // Read after the wait, so the search covers the bag as it is now.
      const bag = findStoreForBag(getCartItems(getState()));
      void navigator.open(...toCartFindStore({ ...bag, itemId, productVariantId: productId }));
    }
  }

  function setItemToPickup() {
    const state = getState();
    // The basket's own store comes first, then the preferred one, then the saved one.
    const storeId = getBopisStore(state) ?? preferredStoreSelector(state)?.id ?? getSavedStoreId(state);
    return storeId
      ? runPickUpSwitch(() => countFromPress(getProductStoreAvailable(storeId)))
      : navigator.open(...toCartFindStore({ isFromCart: true, itemId, productVariantId: productId }));
  }

  return { isSwitchingToDelivery, isSwitchingToPickUp, setItemToDelivery, setItemToPickup };
}
