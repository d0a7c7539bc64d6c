import { useRef } from 'react';
import { cartActions } from '@/state/cart/cartActions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAddressDraft } from '@/state/selectors/cart';
import type { ShippingAddressValues } from './shippingAddressFields';

/** An address that was typed in the checkout, and is to be found there again while the basket has none. */
export function useAddressDraft() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(getAddressDraft);
  const isSaved = useRef(false);

  return {
    draft,
    keepDraft(values: ShippingAddressValues) {
      if (!isSaved.current) dispatch({ type: cartActions.setAddressDraft, value: values });
    },
    /** The address has been saved. */
    dropDraft() {
      isSaved.current = true;
      dispatch({ type: cartActions.setAddressDraft, value: undefined });
    },
  };
}
