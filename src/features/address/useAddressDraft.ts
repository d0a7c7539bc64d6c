import { useRef, useState } from 'react';
import { getSessionId } from '@/framework/session/session';
import { cartActions } from '@/state/cart/cartActions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAddressDraft } from '@/state/selectors/cart';
import type { ShippingAddressValues } from './shippingAddressFields';

/** An address that was typed in the checkout, left unsaved, and is to be found there again. */
export function useAddressDraft() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(getAddressDraft);
  const isSaved = useRef(false);
  // A form goes once the member's session has ended, and by then the store is the next shopper's.
  const [session] = useState(getSessionId);

  return {
    draft,
    keepDraft(values: ShippingAddressValues) {
      if (isSaved.current || session !== getSessionId()) return;
      dispatch({ type: cartActions.setAddressDraft, value: values });
    },
    /** The address has been saved. */
    dropDraft() {
      isSaved.current = true;
      dispatch({ type: cartActions.setAddressDraft, value: undefined });
    },
  };
}
