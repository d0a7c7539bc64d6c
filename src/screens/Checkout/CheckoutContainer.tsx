import { useState } from 'react';
import { useIsVisible } from '@/platform/navigation/hooks';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { CheckoutComponent } from './CheckoutComponent';
import { useCheckoutFlow } from './flow/useCheckoutFlow';
import type { PaymentLock } from './types';

/** A placed order empties the bag and a failed reload leaves none. Neither should rearrange the steps. */
function useLastFilledCart(componentId: string) {
  const cart = useAppSelector(getCart);
  const [shownCart, setShownCart] = useState(cart);
  // Under its confirmation, a finished checkout must not start on the shopper's next bag.
  const isThisCheckouts = useIsVisible(componentId) || cart?.id === shownCart?.id;
  if (cart?.items.length && cart !== shownCart && isThisCheckouts) setShownCart(cart);
  return shownCart;
}

export function CheckoutContainer({ componentId, lock }: { componentId: string; lock: PaymentLock }) {
  const cart = useLastFilledCart(componentId);
  const flow = useCheckoutFlow(cart);

  return <CheckoutComponent componentId={componentId} lock={lock} flow={flow} cart={cart} />;
}
