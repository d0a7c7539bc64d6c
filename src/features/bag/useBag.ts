import type { NormalizedCart } from '@/commerce/records/cart';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { fetchCart } from '@/state/cart/fetchCart';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

/** The bag, which the launch has begun to load. */
export function useBag(): Read<NormalizedCart> {
  const dispatch = useAppDispatch();
  const value = useAppSelector(getCart) ?? undefined;
  // What is wrong with a bag that is there was a change to it.
  const error = useAppSelector((state) => (getCart(state) ? undefined : state.cart.data.error));
  return useSliceRead('bag', { value, error }, () => fetchCart(dispatch));
}
