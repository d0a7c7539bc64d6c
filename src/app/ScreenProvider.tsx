import type { PropsWithChildren } from 'react';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';
import { fetchProductContent } from '@/state/product/productContent';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { QueryProvider } from '@/state/QueryProvider';
import { getCustomerId, getIsLoggedIn } from '@/state/selectors/account';
import { getBagError } from '@/state/selectors/cart';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';
import { getProductContentSelector } from '@/state/selectors/product';
import { getProductListsError } from '@/state/selectors/wishlist';

/**
 * The launch begins to load what many screens show a little of, and mostly without a "Try again": who shops, the site's
 * settings, how much is in the bag, what the shopper wishes for, and the editors' stories.
 */
function SharedReads() {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const settingsError = useAppSelector((state) => getProductContentSelector(state).failure);
  const bagError = useAppSelector(getBagError);
  const wishesError = useAppSelector(getProductListsError);
  const storiesError = useAppSelector(({ discover: { data } }) => (data.value ? undefined : data.error));

  // A member whose account could not be read at launch looks like a guest, and is none to ask for a sign-in.
  useWhenInView(true, () => {
    const state = getState();
    if (!getAccountLoadingDuringAppLaunch(state) && !getIsLoggedIn(state)) void resumeMemberSession(store);
  });
  useSliceRead('settings', { error: settingsError }, () => fetchProductContent(dispatch));
  useSliceRead('bag', { error: bagError }, () => catchUpWithBasket(dispatch));
  useSliceRead('wishlist', { error: wishesError }, () =>
    fetchProductLists(dispatch, getCustomerId(getState())),
  );
  useSliceRead('stories', { error: storiesError }, () => fetchStories(dispatch));
  return null;
}

/** What the app puts around each screen and modal. */
export function ScreenProvider({ children }: PropsWithChildren) {
  return (
    <QueryProvider>
      <SharedReads />
      {children}
    </QueryProvider>
  );
}
