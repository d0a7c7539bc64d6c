import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { checkShippingAddressIsRequired } from '@/commerce/cart/lines';
import { DeliveryOption } from '@/commerce/records/store';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getBopisStore, getCart, getCartId, getCartItems } from '@/state/selectors/cart';
import { setBopisShipment } from './basketWrites';
import { createFlowActions } from './createFlowActions';
import { flowReducer } from './flowReducer';
import { getExpressPayment, getStartingState } from './startingState';

function usePickUpShipment() {
  const store = useAppStore();
  const storeId = useAppSelector(getBopisStore);

  useEffect(() => {
    if (!storeId) return;
    const app = store.getState();
    const existing = getCart(app)?.shipments.find(({ id }) => id === DeliveryOption.Store);
    setBopisShipment(store.dispatch, getCartId(app), storeId, existing).catch(logError);
  }, [store, storeId]);
}

/** On another tab, a bag that was all picked up can come to need an address, or the other way round. */
function useAddressNeed(startOver: () => void) {
  const needsAddress = useAppSelector((state) => {
    const lines = getCartItems(state);
    return lines.length > 0 ? checkShippingAddressIsRequired(lines) : undefined;
  });
  const needed = useRef(needsAddress);
  const follow = useEffectEvent(startOver);

  useEffect(() => {
    if (needsAddress === undefined) return;
    if (needed.current === !needsAddress) follow();
    needed.current = needsAddress;
  }, [needsAddress]);
}

/** Which step is open, what the finished ones handed over, and the ways to move on. */
export function useCheckoutFlow() {
  const store = useAppStore();
  const routeData = useRouteData<CheckoutRouteData>();
  const expressPayment = getExpressPayment(routeData);
  const [flow, send] = useReducer(flowReducer, store.getState(), (app) =>
    getStartingState(app, expressPayment),
  );
  const [actions] = useState(() => createFlowActions(store, send, expressPayment));

  usePickUpShipment();
  useAddressNeed(() => send({ type: 'addressNeedChanged' }));

  const start = useEffectEvent(() => {
    void actions.fetchAccountAddresses();
    if (flow.shippingAddressPresetting) void actions.resendShippingAddress();
    routeData.dynatraceAction?.leaveAction();
  });
  useEffect(() => start(), []);

  return { flow, actions };
}
