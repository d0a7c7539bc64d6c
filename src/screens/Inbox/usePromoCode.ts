import { useRef } from 'react';
import { logError } from '@/foundation/errors/logError';
import { applyPromo } from '@/state/cart/promos';
import { useAppStore } from '@/state/hooks';
import { getActivePromo } from '@/state/selectors/cart';

/** Gives a function that sends the code to a bag that lacks it, once at most and without a word to the shopper. */
export function usePromoCode(code: string | undefined): () => void {
  const { dispatch, getState } = useAppStore();
  const wasSent = useRef(false);

  return function applyPromoCode() {
    if (!code || wasSent.current || getActivePromo(getState()).some((promo) => promo.code === code)) return;
    wasSent.current = true;
    applyPromo(dispatch, code).catch(logError);
  };
}
