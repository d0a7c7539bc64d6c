import intersection from 'lodash/intersection';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { changedParts, type OrderPart, orderParts } from '@/commerce/orders/orderParts';
import type { NormalizedCart } from '@/commerce/records/cart';
import { describeOrderChanges } from '@/features/payment/describeOrderChanges';
import { useIsVisible } from '@/platform/navigation/hooks';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { CheckoutComponent } from './CheckoutComponent';
import { useCheckoutFlow } from './flow/useCheckoutFlow';
import { PaymentEntry } from './payment/PaymentEntry';
import type { PaymentLock } from './types';

/** What the steps do not change. */
const BAG_PARTS: OrderPart[] = ['items', 'store', 'promoCodes'];

/**
 * The basket as the steps draw it. A failed reload leaves none, and a wallet's sheet tries addresses on it, be it here
 * or in another tab's bag: neither rearranges the steps. A bag that was changed elsewhere is told of as it appears.
 */
function useShownCart(componentId: string, { running, notice, setNotice }: PaymentLock) {
  const cart = useAppSelector(getCart);
  const [shownCart, setShownCart] = useState(cart);
  const isOnScreen = useIsVisible(componentId) && !running;

  const show = useEffectEvent((latest: NormalizedCart) => {
    const changes = shownCart ? intersection(BAG_PARTS, changedParts(orderParts(shownCart), latest)) : [];
    if (changes.length > 0 && !notice) setNotice(describeOrderChanges(changes));
    setShownCart(latest);
  });
  useLayoutEffect(() => {
    if (isOnScreen && cart?.items.length) show(cart);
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
