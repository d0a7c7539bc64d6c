import { useEffect, useEffectEvent, useState } from 'react';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import { pickUpShipment } from '@/commerce/cart/pickup';
import type { CartRouteData } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { askForBag } from '@/state/cart/askForBag';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { setShipment } from '@/state/cart/shipping';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getBopisStore, getCart } from '@/state/selectors/cart';
import { getReferenceGuestBasketUpdated } from '@/state/selectors/global';
import { useCheckNotOrderableCartItems } from './notices/useCheckNotOrderableCartItems';

/** A guest whose token lapsed has been given the same lines in a new basket. */
function useReattachedBasket() {
  const dispatch = useAppDispatch();
  const wasReattached = useAppSelector(getReferenceGuestBasketUpdated);

  useEffect(() => {
    if (!wasReattached) return;
    fetchCart(dispatch)
      .catch(logError)
      .finally(() => setReferenceGuestBasketUpdated(dispatch, false));
  }, [dispatch, wasReattached]);
}

/** Loads the bag when its screen opens, then keeps its pick-up shipment in step. */
export function useBagLoading(componentId: string) {
  const dispatch = useAppDispatch();
  const { takeRequests } = useRouteData<CartRouteData>();
  const isBagThere = useAppSelector((state) => Boolean(getCart(state)));
  const pickUpStoreId = useAppSelector(getBopisStore);
  const [isInitialLoad, setIsInitialLoad] = useState(true);
  const [arePaymentsLoading, setArePaymentsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [preparedStoreId, setPreparedStoreId] = useState<string>();
  const isPreparing = isInitialLoad || (!!pickUpStoreId && pickUpStoreId !== preparedStoreId);
  const { calculateBasketItems, ...check } = useCheckNotOrderableCartItems(componentId, isPreparing);
  useReattachedBasket();

  // An order may have used the basket up meanwhile, without its answer having arrived.
  useComponentDidAppear(componentId, () => {
    if (!isInitialLoad) void catchUpWithBasket(dispatch);
  });

  const open = useEffectEvent(async () => {
    const requests = takeRequests?.() ?? askForBag(dispatch);
    requests.payments.catch(logError).finally(() => setArePaymentsLoading(false));
    try {
      const loaded = await requests.cart;
      MonetateSingleton.getInstance().reportAddCartRows(loaded);
      // A bag with a pick-up store is checked once its shipment is set.
      if (!pickUpStoreId) await calculateBasketItems(loaded.id);
    } catch (error) {
      logError(error);
      setArePaymentsLoading(false);
      setHasFailed(true);
    } finally {
      setIsInitialLoad(false);
    }
  });

  const setPickUpShipment = useEffectEvent(async (fromStoreId: string) => {
    const { id } = await setShipment(dispatch, pickUpShipment(fromStoreId), undefined, true);
    await calculateBasketItems(id);
  });

  useEffect(() => void open(), []);

  // A bag that could not be read is read again when the connection is back.
  useEffect(() => {
    if (isBagThere) setHasFailed(false);
  }, [isBagThere]);

  useEffect(() => {
    if (!pickUpStoreId || isInitialLoad) return;
    setPickUpShipment(pickUpStoreId)
      .catch(logError)
      .finally(() => setPreparedStoreId(pickUpStoreId));
  }, [pickUpStoreId, isInitialLoad]);

  function dismissFailure() {
    setHasFailed(false);
    // By now the shop may answer again.
    if (!isBagThere) fetchCart(dispatch).catch(logError);
  }

  return {
    isBusy: isPreparing || check.notOrderableCheckInProgress,
    ...check,
    arePaymentsLoading,
    hasFailed,
    dismissFailure,
  };
}
