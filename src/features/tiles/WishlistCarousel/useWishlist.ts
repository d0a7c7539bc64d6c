import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getProductListsError, getWishlistData, getWishlistId } from '@/state/selectors/wishlist';
import type { AppState } from '@/state/types';

const getLoadedWishlist = (state: AppState) => (getWishlistId(state) ? getWishlistData(state) : undefined);

/** Each new wish comes first, with a product of its own. */
const getOldestProduct = (state: AppState) =>
  getWishlistData(state)?.items.findLast(({ product }) => product)?.product;

/**
 * The wishlist, which the launch or the sign-in has begun to load. Hearts are pressed everywhere, and no press waits for the lists of
 * other tabs to be drawn.
 */
export function useWishlist() {
  const { dispatch, getState } = useAppStore();
  const value = useAppSelectorInView(getLoadedWishlist);
  const error = useAppSelector(getProductListsError);
  const oldest = useAppSelector(getOldestProduct);
  const load = () => fetchProductLists(dispatch, getCustomerId(getState()));
  useReadAgain(error ? undefined : oldest, load);
  return useSliceRead('wishlist', { value, error }, load);
}
