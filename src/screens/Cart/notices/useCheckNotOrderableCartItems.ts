import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { wrapFailure } from '@/commerce/client/errors';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { AppStore } from '@/framework/app/types';
import { useComponentDidAppear, useComponentDidDisappear } from '@/platform/navigation/hooks';
import { removeNotOrderableItems } from '@/state/cart/calculateBasket';
import { addNonTamselItems } from '@/state/cart/notices';
import { removeCartItem } from '@/state/cart/removeCartItem';
import { setForceRefreshBasket } from '@/state/global/setters';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { addToProductList } from '@/state/productLists/addToProductList';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getForceRefreshBasket } from '@/state/selectors/global';
import {
  imageUrlsOf,
  type RemovedCYOProducts,
  type RemovedProducts,
  readDroppedCustomIds,
  readMovedToWishlist,
} from './notOrderable';

const MAX_FAILURES = 3;

/** The backend puts the products on a member's wishlist. A guest's is on the device, out of its reach. */
async function showOnWishlist({ dispatch, getState }: AppStore, { productIDs = [] }: RemovedProducts) {
  if (!featureEnabled(Features.WISHLIST)) return;
  const customerId = getCustomerId(getState());
  if (customerId) return fetchProductLists(dispatch, customerId);
  for (const id of productIDs) await addToProductList(dispatch, GUEST_WISH_LIST_ID, id);
}

/** Runs one check, and remembers what the checks took out of the bag. */
function useBasketCheck() {
  const store = useAppStore();
  const [removedNotOrderableHomeItems, setHomeItems] = useState<RemovedProducts>();
  const [removedNotOrderableCYOItems, setCYOItems] = useState<RemovedCYOProducts>();
  const [removedNotOrderableBopisItems, setBopisItems] = useState<RemovedProducts>();

  const check = useCallback(
    async (basketId: string, linesBefore: CartItem[]) => {
      const { dispatch } = store;
      const cart = await removeNotOrderableItems(dispatch, basketId);
      const { nonTamselItems } = cart;
      if (nonTamselItems?.productIDs.length) {
        addNonTamselItems(dispatch, nonTamselItems);
        await showOnWishlist(store, nonTamselItems).catch(logError);
      }

      const moved = readMovedToWishlist(cart);
      if (moved) {
        setHomeItems((earlier) => ({ ...earlier, ...moved }));
        await showOnWishlist(store, moved).catch(logError);
      }

      const cyoProductIDs = readDroppedCustomIds(cart);
      if (cyoProductIDs) {
        const images = imageUrlsOf(linesBefore.filter(({ productId }) => cyoProductIDs.includes(productId)));
        setCYOItems((earlier) => ({ cyoProductIDs, cyoImgURLs: { ...earlier?.cyoImgURLs, ...images } }));
      }

      const storeless = cart.items.filter((line) => line.bopis && !line.c_fromStoreId);
      if (storeless.length > 0) {
        setBopisItems({
          productIDs: storeless.map((line) => line.productId),
          productImgURLs: imageUrlsOf(storeless),
        });
        for (const { itemId } of storeless) await removeCartItem(dispatch, itemId);
      }
    },
    [store],
  );

  return { check, removedNotOrderableHomeItems, removedNotOrderableCYOItems, removedNotOrderableBopisItems };
}

/**
 * Has the lines that cannot be ordered in the app taken out of the bag: when asked to, and in the main
 * brand also after each load of the bag and whenever another screen forces it.
 */
export function useCheckNotOrderableCartItems(
  cart: NormalizedCart | null,
  componentId: string,
  isCartLoading: boolean,
  isInitialLoad: boolean,
) {
  const { dispatch } = useAppStore();
  const isForced = useAppSelector(getForceRefreshBasket);
  const { check, ...removed } = useBasketCheck();
  const [runningChecks, setRunningChecks] = useState(0);
  const notOrderableCheckInProgress = runningChecks > 0;

  const visit = useRef({ isVisible: true, failures: 0 });
  useComponentDidAppear(componentId, () => Object.assign(visit.current, { isVisible: true, failures: 0 }));
  useComponentDidDisappear(componentId, () =>
    Object.assign(visit.current, { isVisible: false, failures: 0 }),
  );

  const calculateBasketItems = useCallback(
    async (basketId: string, lines: CartItem[] = []) => {
      setRunningChecks((count) => count + 1);
      try {
        await check(basketId, lines);
      } catch (error) {
        visit.current.failures += 1;
        throw wrapFailure(error);
      } finally {
        setRunningChecks((count) => count - 1);
      }
    },
    [check],
  );

  const weighAutomaticRun = useEffectEvent((isLoading: boolean, force: boolean) => {
    const { isVisible, failures } = visit.current;
    if (isTamsel() || !cart?.id || !cart.items.length) return;
    if (notOrderableCheckInProgress || failures >= MAX_FAILURES) return;
    if (!force && (isLoading || isInitialLoad || !isVisible)) return;

    calculateBasketItems(cart.id, cart.items).catch(logError);
    if (force) setForceRefreshBasket(dispatch, false);
  });

  // A forced run that finds a check under way takes its turn when that one has ended.
  const isForcedRunDue = isForced && !notOrderableCheckInProgress;
  useEffect(() => weighAutomaticRun(isCartLoading, isForcedRunDue), [isCartLoading, isForcedRunDue]);

  return { calculateBasketItems, notOrderableCheckInProgress, ...removed };
}
