import debounce from 'lodash/debounce';
import findKey from 'lodash/findKey';
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { addToProductList } from '@/state/productLists/addToProductList';
import { requireWishlistId } from '@/state/productLists/fetchProductLists';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';
import { getIsInWishlist, getWishlistItem } from '@/state/selectors/wishlist';

type Status = 'idle' | 'adding' | 'removing' | 'failed';

interface HeartOptions {
  /** The record to keep with a new entry. */
  product?: NormalizedProduct;
  customPrice?: string;
  /** A burst of presses counts at its first press, not once it has paused. */
  actsAtOnce?: boolean;
  /** For a heart with a place of its own for the message. */
  onFailure?: (error: unknown) => void;
}

/** A product's heart. It shows the expected result as soon as a request starts. */
export function useWishlistPLPIcon(
  productId: string,
  { product, customPrice, actsAtOnce = false, onFailure = reportFailure }: HeartOptions = {},
) {
  const store = useAppStore();
  const isListed = useAppSelector((state) => getIsInWishlist(state, productId));
  // By id, because the product page's heart moves from one variant to another, and a list reuses its tiles.
  const [statuses, setStatuses] = useState<Record<string, Status>>({});
  const status = statuses[productId];
  const failedElsewhere = findKey(statuses, (each, id) => each === 'failed' && id !== productId);
  if (failedElsewhere) setStatuses({ ...statuses, [failedElsewhere]: 'idle' });

  const toggle = useCallback(async () => {
    const { dispatch, getState } = store;
    const setStatus = (next: Status) => setStatuses((all) => ({ ...all, [productId]: next }));
    const wasListed = getIsInWishlist(getState(), productId);
    setStatus(wasListed ? 'removing' : 'adding');
    try {
      const listId = await requireWishlistId(store);
      const customerId = getCustomerId(getState());
      const entry = getWishlistItem(getState(), productId);
      if (!entry) await addToProductList(dispatch, listId, productId, customerId, customPrice, product);
      else if (wasListed) await removeFromProductList(dispatch, listId, entry.id, customerId, entry);
      setStatus('idle');
    } catch (error) {
      onFailure(error);
      setStatus('failed');
    }
  }, [store, productId, product, customPrice, onFailure]);

  const handleClickWishlistCta = useMemo(
    () => debounce(toggle, CTA_DEBOUNCE_TIMEOUT, { leading: actsAtOnce, trailing: !actsAtOnce }),
    [toggle, actsAtOnce],
  );

  // A press counts even when the tile scrolls away before the wait is over.
  useEffect(() => () => void handleClickWishlistCta.flush(), [handleClickWishlistCta]);

  const isFilled = status === 'adding' || (isListed && status !== 'removing');
  return {
    isFilled,
    wishlistIcon: isFilled ? assetsImages.wishlistIcon : assetsImages.wishlistIconDeactive,
    wishlistActionError: status === 'failed',
    wishlistActionInProgress: status === 'adding' || status === 'removing',
    handleClickWishlistCta,
  };
}
