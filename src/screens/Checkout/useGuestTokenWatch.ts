/*
 * Makes a guest start checkout over once their token has expired. The token is checked when the
 * screen appears and when the app is returned to, while a flag in the store covers an expiry
 * noticed elsewhere. Both routes end in startOver.
 */
import { useEffect, useState } from 'react';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken, isTokenExpired } from '@/commerce/tokens/tokenState';
import { logError } from '@/foundation/errors/logError';
import { useReturn } from '@/platform/appState/useReturn';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { fetchCart } from '@/state/cart/fetchCart';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import { getReferenceGuestBasketUpdated } from '@/state/selectors/global';

/** A guest's basket moves when their token runs out, so checkout has to start again from the bag. */
export function useGuestTokenWatch(componentId: string, startOver: () => void): void {
  const { dispatch, getState } = useAppStore();
  // Read once at mount, so a later sign-in does not change it. checkGuestToken therefore looks at
  // the current token as well.
  const [cameAsGuest] = useState(() => !getIsLoggedIn(getState()));

  async function checkGuestToken() {
    const token = await getToken();
    if (!token || !isGuestWithToken(token) || !isTokenExpired(token)) return;
    // A failed fetch is recorded and does not stop the restart.
    await fetchCart(dispatch).catch(recordFailure);
    setReferenceGuestBasketUpdated(dispatch, false);
    startOver();
  }

  function watch() {
    if (cameAsGuest) checkGuestToken().catch(logError);
  }
  useComponentDidAppear(componentId, watch);
  useReturn(watch);

  // Any other request may come upon it first.
  const hasMoved = useAppSelector(getReferenceGuestBasketUpdated);
  // Calls the latest startOver without making it a dependency, so a new callback alone does not
  // trigger another restart.
  const onMove = useEffectEvent(startOver);
  useEffect(() => {
    if (hasMoved) onMove();
  }, [hasMoved]);
}
