import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { wrapFailure } from '@/commerce/client/errors';
import type { NormalizedCart } from '@/commerce/records/cart';
import { brandRules } from '@/foundation/brand/brandRules';
import { logError } from '@/foundation/errors/logError';
import { useComponentDidAppear, useComponentDidDisappear } from '@/platform/navigation/hooks';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { asyncAction } from '@/state/async/asyncAction';
import { cartActions } from '@/state/cart/cartActions';
import { removeCartItem } from '@/state/cart/removeCartItem';
import { removeNotOrderableItems, showOnWishlist } from '@/state/cart/removeNotOrderableItems';
import { setForceRefreshBasket } from '@/state/global/setters';
import { useAppSelector, useAppStore } from '@/state/hooks';
import {
  getCart,
  getCartItems,
  getIsBagBeingChecked,
  getIsCartLoading,
  getUncheckedLines,
} from '@/state/selectors/cart';
import { getForceRefreshBasket } from '@/state/selectors/global';
import {
  imageUrlsOf,
  type RemovedCYOProducts,
  type RemovedProducts,
  readDroppedCustomIds,
  readMovedToWishlist,
} from './notOrderable';

const MAX_FAILURES = 3;

/** Runs one check, and remembers what the checks took out of the bag. */
function useBasketCheck() {
  const store = useAppStore();
  const [removedNotOrderableHomeItems, setHomeItems] = useState<RemovedProducts>();
  const [removedNotOrderableCYOItems, setCYOItems] = useState<RemovedCYOProducts>();
  const [removedNotOrderableBopisItems, setBopisItems] = useState<RemovedProducts>();

  /** Gives the cart in which every line can be ordered, as far as the backend knows. */
  async function check(basketId: string): Promise<NormalizedCart> {
    const linesBefore = getCartItems(store.getState());
    const cart = await removeNotOrderableItems(store, basketId);
    const moved = readMovedToWishlist(cart);
    if (moved) {
      setHomeItems((earlier) => ({ ...earlier, ...moved }));
      await showOnWishlist(store, moved.productIDs).catch(logError);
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
      for (const { itemId } of storeless) await removeCartItem(store.dispatch, itemId);
    }
    return cart;
  }

  return { check, removedNotOrderableHomeItems, removedNotOrderableCYOItems, removedNotOrderableBopisItems };
}

/**
 * Has the lines that cannot be ordered in the app taken out of the bag: when asked to, for lines that no check
 * has seen, and in the main brand also after each load of the bag and whenever another screen forces it.
 */
export function useCheckNotOrderableCartItems(componentId: string, isInitialLoad: boolean) {
  const { dispatch, getState } = useAppStore();
  const { check, ...removed } = useBasketCheck();
  const isVisible = useIsInView();
  const isCartLoading = useAppSelector(getIsCartLoading);
  const isForced = useAppSelector(getForceRefreshBasket);
  const hasUncheckedLines = Boolean(useAppSelector(getUncheckedLines));
  const notOrderableCheckInProgress = useAppSelector(getIsBagBeingChecked);
  const failures = useRef(0);
  const startVisit = () => {
    failures.current = 0;
  };
  useComponentDidAppear(componentId, startVisit);
  useComponentDidDisappear(componentId, startVisit);

  async function calculateBasketItems(basketId: string) {
    try {
      await asyncAction(check(basketId), cartActions.check, dispatch);
    } catch (error) {
      failures.current += 1;
      throw wrapFailure(error);
    }
  }

  const isQuiet = isVisible && !isInitialLoad && !isCartLoading;
  const weighAutomaticRun = useEffectEvent((isLoading: boolean, isAskedFor: boolean, hasNews: boolean) => {
    const cart = getCart(getState());
    if (!cart?.items.length || failures.current >= MAX_FAILURES || getIsBagBeingChecked(getState())) return;
    const hasLoaded = !isLoading && isQuiet && !brandRules.sellsPartOfTheShop;
    if (!isAskedFor && !hasNews && !hasLoaded) return;

    calculateBasketItems(cart.id).catch(logError);
    if (isForced) setForceRefreshBasket(dispatch, false);
  });

  // What comes while a check is under way takes its turn when that one has ended.
  const isAskedFor = isForced && !notOrderableCheckInProgress;
  const hasNews = hasUncheckedLines && isQuiet && !notOrderableCheckInProgress;
  useEffect(
    () => weighAutomaticRun(isCartLoading, isAskedFor, hasNews),
    [isCartLoading, isAskedFor, hasNews],
  );

  return {
    calculateBasketItems,
    notOrderableCheckInProgress,
    /** Lines that may not be orderable are being checked, so the shopper cannot go on with them yet. */
    isCheckingNewLines: hasUncheckedLines && notOrderableCheckInProgress,
    ...removed,
  };
}
