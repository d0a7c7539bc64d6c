import type { NormalizedCart } from '@/commerce/records/cart';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { fetchCart } from '@/state/cart/fetchCart';
import { useAppDispatch, useAppSelector, useAppSelectorInView } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

/** The bag, which the launch has begun to load. The steps of a checkout over it need not wait for it to be drawn. */
export function useBag(): Read<NormalizedCart> {
  const dispatch = useAppDispatch();
  const value = useAppSelectorInView(getCart) ?? undefined;
  // What is wrong with a bag that is there was a change to it.
  const error = useAppSelector((state) => (getCart(state) ? undefined : state.cart.data.error));
  return useSliceRead('bag', { value, error }, () => fetchCart(dispatch));
}
