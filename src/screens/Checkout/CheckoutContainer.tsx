import { useState } from 'react';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { getAvailablePayments, getCart, getCartShippingAddress } from '@/state/selectors/cart';
import { CheckoutComponent } from './CheckoutComponent';
import { useCheckoutFlow } from './flow/useCheckoutFlow';

/** A placed order empties the bag and a failed reload leaves none. Neither should rearrange the steps. */
function useLastFilledCart() {
  const cart = useAppSelector(getCart);
  const [shownCart, setShownCart] = useState(cart);
  if (cart?.items.length && cart !== shownCart) setShownCart(cart);
  return shownCart;
}

export function CheckoutContainer({ componentId }: { componentId: string }) {
  const { flow, actions } = useCheckoutFlow();
  const cart = useLastFilledCart();
  const user = useAppSelector(getAccount);
  const shippingAddress = useAppSelector(getCartShippingAddress);
  const isPayPalEnabled = useAppSelector((state) => Boolean(getAvailablePayments(state)?.payPal));

  return (
    <CheckoutComponent
      componentId={componentId}
      flow={flow}
      actions={actions}
      cart={cart}
      user={user}
      shippingAddress={shippingAddress}
      isPayPalEnabled={isPayPalEnabled}
    />
  );
}
