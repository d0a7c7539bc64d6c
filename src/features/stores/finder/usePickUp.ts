import { useEffect, useRef, useState } from 'react';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedStore } from '@/commerce/records/store';
import type { FindStoreRouteData, ReceivedStoreData } from '@/features/stores/types';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { getPreferredStore } from '@/state/bopis/choices';
import { deliverPickUps, updateCartItemShipment } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { preferredStoreSelector } from '@/state/selectors/bopis';
import { getCartItems } from '@/state/selectors/cart';

/** iOS shows a modal only once the one before it has gone. */
const ADDED_MODAL_DELAY_MS = 500;

/** A product can have a delivered line and one that is picked up. */
function findLine(lines: CartItem[] = [], productId: string | undefined, isPickedUp: boolean) {
  const ofProduct = lines.filter((line) => line.productId === productId);
  return ofProduct.find((line) => Boolean(line.bopis) === isPickedUp) ?? ofProduct[0];
}

/** Puts the route's product into the bag, or moves a line of the bag, for pick-up at a store. */
export function usePickUp(route: FindStoreRouteData) {
  const { dispatch, getState } = useAppStore();
  const closeScreen = useCloseScreen();
  const hasLeft = useHasLeft();
  const { runAlone } = useOneAtATime();
  const [receivedStoreData, setReceivedStoreData] = useState<ReceivedStoreData>();
  const [addedLine, setAddedLine] = useState<CartItem>();
  const addedTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(addedTimer.current), []);

  async function handleAddToCartFromCart(store: NormalizedStore, line?: CartItem) {
    if (!line) return undefined;
    getPreferredStore(dispatch, store);
    const cart = await updateCartItemShipment(dispatch, line.itemId, store.id);
    return findLine(cart.items, line.productId, true);
  }

  async function addFromProductPage(store?: NormalizedStore) {
    if (store) getPreferredStore(dispatch, store);
    const cart = await route.addToCart?.(false, false, store?.id, true);
    return findLine(cart?.items, route.addedToCartModal?.item.id, Boolean(store));
  }

  /** Ships what the bag looked for a store for. A line that asked for pick-up is shipped by leaving it as it is. */
  async function shipInstead() {
    if (!route.productVariantId) await deliverPickUps(dispatch);
    return undefined;
  }

  /** Gives the line that was moved or added. */
  function changeBag(store?: NormalizedStore, productId?: string, isFromCart?: boolean) {
    if (route.isFromCart && !store) return shipInstead();
    const movable = getCartItems(getState()).filter((line) => !line.c_isMonogramProduct);
    const inBag = findLine(movable, productId, !route.productVariantId);
    return store && (route.isFromCart || isFromCart || inBag)
      ? handleAddToCartFromCart(store, inBag ?? movable[0])
      : addFromProductPage(store);
  }

  const handleProceed = (store?: NormalizedStore, productId?: string, isFromCart?: boolean) =>
    runAlone(async () => {
      const before = getState();
      try {
        const line = await changeBag(store, productId, isFromCart);
        if (route.isFromCart) {
          if (line || !store) void closeScreen();
        } else if (line && !hasLeft()) {
          addedTimer.current = setTimeout(() => setAddedLine(line), ADDED_MODAL_DELAY_MS);
        }
      } catch (error) {
        recordFailure(error);
        getPreferredStore(dispatch, preferredStoreSelector(before));
        Notification.showToast(string(keys.errors.common), { type: 'error' });
      } finally {
        setReceivedStoreData(undefined);
      }
    });

  return {
    receivedStoreData,
    addedLine,
    handleProceed,
    handleOpenModal: (store: NormalizedStore, productId?: string) =>
      setReceivedStoreData({ store, productId }),
    handleCloseModal: () => setReceivedStoreData(undefined),
    closeAddedModal: () => setAddedLine(undefined),
  };
}
