import { useLayoutEffect, useState } from 'react';
import { useIsVisible } from '@/platform/navigation/hooks';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { CheckoutComponent } from './CheckoutComponent';
import { useCheckoutFlow } from './flow/useCheckoutFlow';
import { PaymentEntry } from './payment/PaymentEntry';
import type { PaymentLock } from './types';

/**
 * The basket as the steps draw it. A failed reload leaves none, and a wallet's sheet tries addresses on it, be it here
 * or in another tab's bag: neither rearranges the steps.
 */
function useShownCart(componentId: string, { running }: PaymentLock) {
  const cart = useAppSelector(getCart);
  const [shownCart, setShownCart] = useState(cart);
  const isOnScreen = useIsVisible(componentId) && !running;

  useLayoutEffect(() => {
    if (isOnScreen && cart?.items.length) setShownCart(cart);
  }, [cart, isOnScreen]);

  return shownCart;
}

export function CheckoutContainer({ componentId, lock }: { componentId: string; lock: PaymentLock }) {
  const cart = useShownCart(componentId, lock);
  const flow = useCheckoutFlow(cart);

  return (
    <PaymentEntry
      lock={lock}
      shippingAddress={flow.shippingAddressIsRequired ? flow.savedAddress : undefined}
    >
      <CheckoutComponent lock={lock} flow={flow} cart={cart} />
    </PaymentEntry>
  );
}
