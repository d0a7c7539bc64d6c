import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getProductListsError, getWishlistData, getWishlistId } from '@/state/selectors/wishlist';

/** The wishlist, which the launch or the sign-in has begun to load. */
export function useWishlist() {
  const { dispatch, getState } = useAppStore();
  const isLoaded = useAppSelector((state) => Boolean(getWishlistId(state)));
  const wishlist = useAppSelector(getWishlistData);
  const error = useAppSelector(getProductListsError);
  // Each new wish comes first, with a product of its own.
  const oldest = wishlist?.items.findLast(({ product }) => product);
  const load = () => fetchProductLists(dispatch, getCustomerId(getState()));
  useReadAgain(error ? undefined : oldest?.product, load);
  return useSliceRead('wishlist', { value: isLoaded ? wishlist : undefined, error }, load);
}
