import { useRef } from 'react';
import { useAppSelector } from '@/state/hooks';
import { getCartId } from '@/state/selectors/cart';
import type { ShippingAddressValues } from './shippingAddressFields';

/** In memory only, and only for the bag that it was typed for. */
let kept: { cartId: string; values: ShippingAddressValues } | undefined;

/** An address that was typed in the checkout, left unsaved, and is to be found there again. */
export function useAddressDraft() {
  const cartId = useAppSelector(getCartId);
  const isSaved = useRef(false);

  return {
    draft: kept?.cartId === cartId ? kept.values : undefined,
    keepDraft(values: ShippingAddressValues) {
      if (!isSaved.current) kept = { cartId, values };
    },
    /** The address has been saved. */
    dropDraft() {
      isSaved.current = true;
      kept = undefined;
    },
  };
}
