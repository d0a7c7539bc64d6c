import { debounce } from 'es-toolkit/function/debounce';
import { findKey } from 'es-toolkit/object/findKey';
import { useCallback, useMemo, useState } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useSettledOnLeave } from '@/foundation/hooks/useSettledOnLeave';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { addToProductList } from '@/state/productLists/addToProductList';
import { requireWishlistId } from '@/state/productLists/fetchProductLists';
import { removeFromProductList } from '@/state/productLists/removeFromProductList';
import { getCustomerId } from '@/state/selectors/account';
import { getIsInWishlist, getWishlistItems } from '@/state/selectors/wishlist';

interface Status {
  isAdding?: boolean;
  isRemoving?: boolean;
  failure?: string;
}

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
  const { isAdding, isRemoving, failure } = statuses[productId] ?? {};
  const failedElsewhere = findKey(statuses, (each, id) => Boolean(each.failure) && id !== productId);
  if (failedElsewhere) setStatuses({ ...statuses, [failedElsewhere]: {} });

  const toggle = useCallback(async () => {
    const { dispatch, getState } = store;
    const setStatus = (next: Status) => setStatuses((all) => ({ ...all, [productId]: next }));
    const wasListed = getIsInWishlist(getState(), productId);
    setStatus({ isAdding: !wasListed, isRemoving: wasListed });
    try {
      const listId = await requireWishlistId(store);
      const customerId = getCustomerId(getState());
      const entries = getWishlistItems(getState(), productId);
      if (entries.length === 0)
        await addToProductList(dispatch, listId, productId, customerId, customPrice, product);
      else if (wasListed)
        for (const entry of entries)
          await removeFromProductList(dispatch, listId, entry.id, customerId, entry);
      setStatus({});
    } catch (error) {
      onFailure(error);
      setStatus({ failure: explainFailure(error) });
    }
  }, [store, productId, product, customPrice, onFailure]);

  const handleClickWishlistCta = useMemo(() => {
    const press = debounce(toggle, CTA_DEBOUNCE_TIMEOUT, { edges: [actsAtOnce ? 'leading' : 'trailing'] });
    // A burst that has counted at its first press leaves nothing to settle.
    return actsAtOnce ? Object.assign(press, { flush: press.cancel }) : press;
  }, [toggle, actsAtOnce]);

  useSettledOnLeave(handleClickWishlistCta);

  const isFilled = isAdding || (isListed && !isRemoving);
  return {
    isFilled,
    wishlistIcon: isFilled ? assetsImages.wishlistIcon : assetsImages.wishlistIconDeactive,
    wishlistActionError: failure,
    wishlistActionInProgress: Boolean(isAdding || isRemoving),
    handleClickWishlistCta,
  };
}
