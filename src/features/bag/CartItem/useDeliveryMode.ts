import { hasAtStore } from '@/commerce/cart/pickup';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CartItem } from '@/commerce/records/cart';
import { toCartFindStore } from '@/foundation/destinations/stores';
import { useRunning } from '@/foundation/hooks/useRunning';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { updateCartItem, updateCartItemShipment } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { preferredStoreSelector, savedStoreSelector } from '@/state/selectors/bopis';
import { getCartItems } from '@/state/selectors/cart';
import { findStoreForBag } from './findStoreRoute';

/** Switches a line between home delivery and pick-up. */
export function useDeliveryMode({ itemId, productId }: CartItem) {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const [isSwitchingToDelivery, runDeliverySwitch] = useRunning();
  const [isSwitchingToPickUp, runPickUpSwitch] = useRunning();

  const setItemToDelivery = () =>
    runDeliverySwitch(() =>
      updateCartItem(dispatch, itemId, ({ quantity }) => ({ quantity, c_fromStoreId: null })),
    );

  async function getProductStoreAvailable(storeId: string) {
    if (hasAtStore(await commerceDataSource.getAvailableStoreProduct(productId, storeId))) {
      await updateCartItemShipment(dispatch, itemId, storeId);
    } else if (!hasLeft()) {
      const bag = findStoreForBag(getCartItems(getState()));
      void navigator.open(...toCartFindStore({ ...bag, productVariantId: productId }));
    }
  }

  function setItemToPickup() {
    const storeId = preferredStoreSelector(getState())?.id || savedStoreSelector(getState())?.id;
    return storeId
      ? runPickUpSwitch(() => getProductStoreAvailable(storeId))
      : navigator.open(...toCartFindStore({ isFromCart: true, productVariantId: productId }));
  }

  return { isSwitchingToDelivery, isSwitchingToPickUp, setItemToDelivery, setItemToPickup };
}
