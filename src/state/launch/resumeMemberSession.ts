import { isRefusal } from '@/commerce/client/errors';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { AppStore } from '@/framework/app/types';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { recordFailure } from '@/platform/failures/recordFailure';
import { secureItemsChanged } from '@/platform/secureStorage/secureStorage';
import { fetchAccount } from '@/state/account/fetchAccount';
import { leaveScreens, logout } from '@/state/account/logout';
import { beginSignIn } from '@/state/account/memberSession';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { getAccountError, getCustomerId, getIsLoggedIn } from '@/state/selectors/account';
import { getCartId } from '@/state/selectors/cart';

/**
 * After an outage at launch the app looks signed out, while its requests still carry the member's token.
 * This loads that member's account, and tells whether the screen now shows who the backend takes the shopper for.
 */
export async function resumeMemberSession({ dispatch, getState }: AppStore): Promise<boolean> {
  try {
    if (getIsLoggedIn(getState())) return true;
    if (isGuestWithToken(await getToken())) {
      // The member has left in another tab.
      if (getAccountError(getState())) leaveScreens(dispatch);
      return true;
    }
    const account = await fetchAccount(dispatch);
    void fetchStories(dispatch, account);
    await catchUpWithBasket(dispatch);
    return true;
  } catch (error) {
    recordFailure(error);
    if (error instanceof Error && isRefusal(error.cause)) await logout(dispatch);
    return false;
  }
}

/**
 * Another of the browser's tabs can sign a member in or out, or order the bag, and the screens of this one follow. A sign-in
 * that is still under way here is given up for the one there, which has the guest's bag.
 */
export const followOtherTabs = (store: AppStore): Unsubscribe =>
  secureItemsChanged.subscribe(() => {
    const shown = getCustomerId(store.getState());
    getToken()
      .then(async (session) => {
        const isShown = shown === session?.token.customer_id;
        if (shown && !isShown) leaveScreens(store.dispatch);
        if (!isShown && !isGuestWithToken(session)) beginSignIn();
        await resumeMemberSession(store);
        const cartId = getCartId(store.getState());
        if (cartId && session?.basketId && cartId !== session.basketId)
          await catchUpWithBasket(store.dispatch);
      })
      .catch(recordFailure);
  });
