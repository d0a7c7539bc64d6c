/*
 * Reads the bag's promotions from the store and wraps applying and removing a coupon with loading
 * flags. The flags are local to each component that calls the hook, whereas the promotions are
 * shared.
 */
import { useCallback, useState } from 'react';
import { reportPromoCode } from '@/analytics/monitoring/reporters';
import { getTotalsPromoPrice } from '@/commerce/cart/totals';
import { applyPromo, removePromo } from '@/state/cart/promos';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getActivePromo } from '@/state/selectors/cart';

/** The bag's promotions, and the two changes to its coupons. Both reject with the backend's error. */
export function usePromo() {
  const dispatch = useAppDispatch();
  const activePromos = useAppSelector(getActivePromo);
  const [isLoading, setIsLoading] = useState(false);
  // Keyed by coupon item id. An id that has not been removed yet has no entry, which reads as not
  // loading.
  const [removeLoadings, setRemoveLoadings] = useState<Record<string, boolean>>({});

  const handleApplyPromo = useCallback(
    async (code: string) => {
      setIsLoading(true);
      try {
        const promo = await applyPromo(dispatch, code);
        // Reached only after the backend has accepted the code, so refused codes are not reported.
        reportPromoCode(code);
        return promo;
      } finally {
        setIsLoading(false);
      }
    },
    [dispatch],
  );

  const handleRemovePromo = useCallback(
    (couponItemId: string) => async () => {
      // Builds on the latest flags rather than those of the last render, so two removals running
      // at once keep each other's entries.
      setRemoveLoadings((running) => ({ ...running, [couponItemId]: true }));
      try {
        await removePromo(dispatch, couponItemId);
      } finally {
        // Runs after a failure too, which frees the button for another try while the error still
        // reaches the caller.
        setRemoveLoadings((running) => ({ ...running, [couponItemId]: false }));
      }
    },
    [dispatch],
  );

  return {
    activePromos,
    isSizePromos: activePromos.length > 0,
    promoTotal: getTotalsPromoPrice(activePromos).value.toNumber(),
    isLoading,
    removeLoadings,
    handleApplyPromo,
    handleRemovePromo,
  };
}
