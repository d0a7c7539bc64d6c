import { useEffect, useRef } from 'react';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { toCart } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { removeNotOrderableItems } from '@/state/cart/calculateBasket';
import { addNonTamselItems } from '@/state/cart/notices';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCartId, getCartItems } from '@/state/selectors/cart';

/**
 * Products that join the order here, as a member's do at sign-in, have not been through the bag's check. Only
 * the backend can tell those that the second brand does not sell. When it takes any out, the bag says so.
 */
export function useArrivedLines(): void {
  const { dispatch, getState } = useAppStore();
  const { open } = useNavigator();
  const productIds = useAppSelector((state) =>
    getCartItems(state)
      .map(({ productId }) => productId)
      .join(),
  );
  const known = useRef(productIds);

  useEffect(() => {
    const before = known.current.split(',');
    known.current = productIds || known.current;
    if (!isTamsel() || !before[0] || productIds.split(',').every((id) => !id || before.includes(id))) return;

    removeNotOrderableItems(dispatch, getCartId(getState()))
      .then(({ nonTamselItems }) => {
        if (!nonTamselItems?.productIDs.length) return;
        addNonTamselItems(dispatch, nonTamselItems);
        void open(...toCart());
      })
      .catch(logError);
  }, [dispatch, getState, open, productIds]);
}
