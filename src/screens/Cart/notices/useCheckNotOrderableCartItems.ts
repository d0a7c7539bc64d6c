import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { wrapFailure } from '@/commerce/client/errors';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { brandRules } from '@/foundation/brand/brandRules';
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

  /** Gives the cart in which every line can be ordered, as far as the backend knows. */
  const check = useCallback(
    async (basketId: string, linesBefore: CartItem[]): Promise<NormalizedCart> => {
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
      return cart;
    },
    [store],
  );

  return { check, removedNotOrderableHomeItems, removedNotOrderableCYOItems, removedNotOrderableBopisItems };
}

const idOf = ({ itemId, productId }: CartItem) => `${itemId} ${productId}`;

/**
 * Has the lines that cannot be ordered in the app taken out of the bag: when asked to, for lines that no check
 * has seen, and in the main brand also after each load of the bag and whenever another screen forces it.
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
  const [checkedIds, setCheckedIds] = useState<string[]>([]);
  const hasUncheckedLines = Boolean(cart?.items.some((line) => !checkedIds.includes(idOf(line))));

  const [isVisible, setVisible] = useState(true);
  const failures = useRef(0);
  // Two effects can ask for a check at once, before the state tells that one has started.
  const isChecking = useRef(false);
  const startVisit = (isShown: boolean) => {
    setVisible(isShown);
    failures.current = 0;
  };
  useComponentDidAppear(componentId, () => startVisit(true));
  useComponentDidDisappear(componentId, () => startVisit(false));

  const calculateBasketItems = useCallback(
    async (basketId: string, lines: CartItem[] = []) => {
      isChecking.current = true;
      setRunningChecks((count) => count + 1);
      try {
        const checked = await check(basketId, lines);
        setCheckedIds(checked.items.map(idOf));
      } catch (error) {
        failures.current += 1;
        throw wrapFailure(error);
      } finally {
        isChecking.current = false;
        setRunningChecks((count) => count - 1);
      }
    },
    [check],
  );

  const weighAutomaticRun = useEffectEvent((isLoading: boolean, force: boolean) => {
    if ((brandRules.sellsPartOfTheShop && !hasUncheckedLines) || !cart?.id || !cart.items.length) return;
    if (isChecking.current || failures.current >= MAX_FAILURES) return;
    if (!force && (isLoading || isInitialLoad || !isVisible)) return;

    calculateBasketItems(cart.id, cart.items).catch(logError);
    if (force) setForceRefreshBasket(dispatch, false);
  });

  // A forced run that finds a check under way takes its turn when that one has ended.
  const isForcedRunDue = isForced && !notOrderableCheckInProgress;
  useEffect(() => weighAutomaticRun(isCartLoading, isForcedRunDue), [isCartLoading, isForcedRunDue]);

  // Lines also arrive by a silent read, or while the bag is covered.
  const isUncheckedRunDue = hasUncheckedLines && isVisible && !isInitialLoad && !notOrderableCheckInProgress;
  useEffect(() => {
    if (isUncheckedRunDue) weighAutomaticRun(isCartLoading, false);
  }, [isCartLoading, isUncheckedRunDue]);

  return {
    calculateBasketItems,
    notOrderableCheckInProgress,
    /** Lines that may not be orderable are being checked, so the shopper cannot go on with them yet. */
    isCheckingNewLines: hasUncheckedLines && notOrderableCheckInProgress,
    ...removed,
  };
}
