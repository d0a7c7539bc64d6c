import { useEffect, useEffectEvent, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import {
  type BopisCheckoutDelivery,
  convertBopisShipmentToCheckoutDelivery,
} from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import { WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import { isDataSource } from '@/commerce/isDataSource';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { toCart } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { followRequest } from '@/foundation/utils/followRequest';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { setShowCheckoutNotication } from '@/state/global/setters';
import { useAppStore } from '@/state/hooks';
import { getBopisShipment } from '@/state/selectors/cart';
import { getHomeOptions } from './deliveryRules';

export interface DeliveryOptions {
  me: ShippingDelivery[];
  bopis?: BopisCheckoutDelivery;
}

export interface DeliveryQuery {
  cartId?: string;
  savedAddress?: CheckoutAddressValues;
  shippingAddressIsRequired: boolean;
}

/** Gives nothing when the methods could not be read. */
async function fetchHomeMethods(cartId: string): Promise<ShippingDelivery[] | undefined> {
  try {
    return (await commerceDataSource.getShippingMethods(cartId))?.deliveries;
  } catch (error) {
    logError(error);
    return undefined;
  }
}

/** Loads the options for each address that is saved. The last ones stay until the next have arrived. */
export function useDeliveryOptions(
  { cartId = '', savedAddress, shippingAddressIsRequired }: DeliveryQuery,
  onLoad: (options: DeliveryOptions) => void,
) {
  const store = useAppStore();
  const { open } = useNavigator();
  const [options, setOptions] = useState<DeliveryOptions>();
  const [hasFailed, setFailed] = useState(false);

  const show = useEffectEvent((methods: ShippingDelivery[] | undefined, address?: CheckoutAddressValues) => {
    if (methods?.length === 0) {
      setShowCheckoutNotication(store.dispatch, true);
      void open(...toCart({ showCheckoutNotification: true }));
    }
    const pickUp = getBopisShipment(store.getState());
    const loaded = {
      me: getHomeOptions(methods ?? [], address),
      bopis: pickUp && convertBopisShipmentToCheckoutDelivery(pickUp),
    };
    setOptions(loaded);
    setFailed(shippingAddressIsRequired ? loaded.me.length === 0 : !loaded.bopis);
    onLoad(loaded);
  });

  useEffect(() => {
    if (!isDataSource(commerceDataSource)) return;
    const action = Dynatrace.enterManualAction(string(keys.dtCustomActions.checkoutShipping));
    const request = calculateBasket(store.dispatch, cartId, { ...WITH_SHIPPING_PRICES, silent: true })
      .then(async () => ({ methods: shippingAddressIsRequired ? await fetchHomeMethods(cartId) : undefined }))
      .catch((error: unknown) => void logError(error))
      .finally(() => action.leaveAction());
    return followRequest(request, (answer) =>
      answer ? show(answer.methods, savedAddress) : setFailed(true),
    );
  }, [store, cartId, savedAddress, shippingAddressIsRequired]);

  return { options, hasFailed, isLoading: isDataSource(commerceDataSource) && !options && !hasFailed };
}
