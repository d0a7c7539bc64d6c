import { useCallback, useEffect, useState } from 'react';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken, isTokenExpired } from '@/commerce/tokens/tokenState';
import { toCart } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { appState } from '@/platform/appState/appState';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { fetchCart } from '@/state/cart/fetchCart';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { useAppStore } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';

/** A guest's basket moves when their token runs out, so checkout starts again from the bag. */
export function useGuestTokenWatch(componentId: string): void {
  const { dispatch, getState } = useAppStore();
  const { open } = useNavigator();
  const [cameAsGuest] = useState(() => !getIsLoggedIn(getState()));

  const checkGuestToken = useCallback(async () => {
    const token = await getToken();
    if (!token || !isGuestWithToken(token) || !isTokenExpired(token)) return;
    await fetchCart(dispatch).catch(logError);
    setReferenceGuestBasketUpdated(dispatch, false);
    await open(...toCart());
  }, [dispatch, open]);

  useComponentDidAppear(componentId, () => {
    if (cameAsGuest) checkGuestToken().catch(logError);
  });

  useEffect(() => {
    if (!cameAsGuest) return;
    let previous = appState.current();
    return appState.onChange((status) => {
      if (status === 'active' && previous !== 'active') checkGuestToken().catch(logError);
      previous = status;
    });
  }, [cameAsGuest, checkGuestToken]);
}
