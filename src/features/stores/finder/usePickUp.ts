import { useState } from 'react';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedStore } from '@/commerce/records/store';
import type { FindStoreRouteData, ReceivedStoreData } from '@/features/stores/types';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { sayLineIsGone } from '@/state/cart/changeBasket';
import { movePickUps, updateCartItemShipment } from '@/state/cart/updateCartItem';
import { useAppStore } from '@/state/hooks';
import { getCartItems } from '@/state/selectors/cart';

/** Has what the finder was opened for wait at a store: the product page's product, a line of the bag, or all its pick-ups. */
export function usePickUp(route: FindStoreRouteData) {
  const { dispatch, getState } = useAppStore();
  const closeScreen = useCloseScreen();
  const hasLeft = useHasLeft();
  const { runAlone } = useOneAtATime();
  const [receivedStoreData, setReceivedStoreData] = useState<ReceivedStoreData>();
  const [addedLine, setAddedLine] = useState<CartItem>();

  async function changeBag(store?: NormalizedStore) {
    const { itemId } = route;
    if (!itemId) await movePickUps(dispatch, store?.id);
    // The bag, which would show that, is out of sight.
    else if (!getCartItems(getState()).some((line) => line.itemId === itemId)) sayLineIsGone();
    // A line that asked for pick-up is delivered as long as it has no store.
    else if (store) await updateCartItemShipment(dispatch, itemId, store.id);
    void closeScreen();
  }

  async function addFromProductPage(store?: NormalizedStore) {
    const cart = await route.addToCart?.(false, false, store?.id, true);
    if (!hasLeft()) setAddedLine(cart?.addedLine);
  }

  /** Without a store, the line is delivered. */
  const handleProceed = (store?: NormalizedStore) =>
    runAlone(() =>
      (route.isFromCart ? changeBag(store) : addFromProductPage(store))
        .catch(reportFailure)
        .finally(() => setReceivedStoreData(undefined)),
    );

  return {
    receivedStoreData,
    addedLine,
    handleProceed,
    handleOpenModal: (store: NormalizedStore) => setReceivedStoreData({ store }),
    handleCloseModal: () => setReceivedStoreData(undefined),
    closeAddedModal: () => setAddedLine(undefined),
  };
}
