import { useEffect, useState } from 'react';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import type { CartRouteData } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useReconnection } from '@/platform/network/useReconnection';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { askForBag } from '@/state/cart/askForBag';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { checkBag, forgetCheck } from '@/state/cart/checkBag';
import { fetchCart } from '@/state/cart/fetchCart';
import { saveMessages } from '@/state/cart/giftTexts';
import { forgetLostAdds } from '@/state/cart/lostAdds';
import { fetchAvailablePayments } from '@/state/cart/payments';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { useAppDispatch, useAppSelector, useAppStore } from '@/state/hooks';
import {
  getAvailablePayments,
  getCart,
  getHasCheckFailed,
  getHasUnsavedMessage,
  getHavePaymentsFailed,
  getIsBagKnown,
  getUncheckedLines,
} from '@/state/selectors/cart';
import { getReferenceGuestBasketUpdated } from '@/state/selectors/global';

/** A guest whose token lapsed has been given the same lines in a new basket. */
function useReattachedBasket() {
  const dispatch = useAppDispatch();
  const wasReattached = useAppSelector(getReferenceGuestBasketUpdated);

  useEffect(() => {
    if (!wasReattached) return;
    fetchCart(dispatch)
      .catch(recordFailure)
      .finally(() => setReferenceGuestBasketUpdated(dispatch, false));
  }, [dispatch, wasReattached]);
}

/** Loads the bag when its screen opens and has it checked, then whatever joins it. */
export function useBagLoading(componentId: string) {
  const store = useAppStore();
  const { dispatch } = store;
  const { takeRequests } = useRouteData<CartRouteData>();
  const isBagThere = useAppSelector((state) => Boolean(getCart(state)));
  const [isOpening, setIsOpening] = useState(true);
  // Until the ways to pay have loaded, those of the last visit stand in for them.
  const [arePaymentsLoading, setArePaymentsLoading] = useState(() => !getAvailablePayments(store.getState()));
  const [hasFailed, setHasFailed] = useState(false);
  // The bag that is opening must not be drawn again for its check.
  const newLines = useAppSelector((state) => !isOpening && getUncheckedLines(state));
  const havePaymentsFailed = useAppSelector(getHavePaymentsFailed);
  useReattachedBasket();
  useReconnection(havePaymentsFailed && !arePaymentsLoading, () => {
    fetchAvailablePayments(dispatch).catch(recordFailure);
  });

  // An order may have used the basket up meanwhile, without its answer having arrived.
  useComponentDidAppear(componentId, () => {
    if (!isOpening && isBagThere) void catchUpWithBasket(dispatch);
  });
  useReconnection(useAppSelector(getHasUnsavedMessage), () => void saveMessages(store));
  // A check that failed is made again at the next return, or by the checkout.
  useReconnection(useAppSelector(getHasCheckFailed), () => forgetCheck(dispatch));

  const open = useEffectEvent(async () => {
    const requests = takeRequests?.() ?? askForBag(dispatch);
    requests.payments
      .catch((error) => {
        // An outage that keeps the bag from being read, too, is told of that.
        requests.cart.then(
          () => logError(error),
          () => recordFailure(error),
        );
      })
      .finally(() => setArePaymentsLoading(false));
    try {
      MonetateSingleton.getInstance().reportAddCartRows(await requests.cart);
      await checkBag(store);
    } catch (error) {
      recordFailure(error);
      setArePaymentsLoading(false);
      setHasFailed(true);
    } finally {
      setIsOpening(false);
    }
  });
  useEffect(() => void open(), []);

  useWhenInView(newLines, () => checkBag(store).catch(logError));

  // The shopper sees what has become of an add whose answer was lost. One more is a further one.
  useWhenInView(useAppSelector(getIsBagKnown), forgetLostAdds);

  // A bag that could not be read is read again when the connection is back.
  useEffect(() => {
    if (isBagThere) setHasFailed(false);
  }, [isBagThere]);

  function dismissFailure() {
    setHasFailed(false);
    // By now the shop may answer again.
    if (!isBagThere) fetchCart(dispatch).catch(recordFailure);
  }

  return {
    isBusy: isOpening || Boolean(newLines),
    arePaymentsLoading,
    hasFailed,
    /** The sheet tells of an opening that fails, and the list of what still does once that has been closed. */
    isFailureTold: !isBagThere && (isOpening || hasFailed),
    dismissFailure,
  };
}
