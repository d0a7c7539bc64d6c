import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useEffectEvent } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import {
  type BopisCheckoutDelivery,
  convertBopisShipmentToCheckoutDelivery,
} from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import { WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import { isDataSource } from '@/commerce/isDataSource';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { toCart } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useReturn } from '@/platform/appState/useReturn';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { setShowCheckoutNotication } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getBopisShipment } from '@/state/selectors/cart';
import { NO_ITEMS } from '@/state/selectors/noItems';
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

/** Loads the options for each address that is saved. The last ones stay until the next have arrived. */
export function useDeliveryOptions(
  { cartId = '', savedAddress, shippingAddressIsRequired }: DeliveryQuery,
  onLoad: (options: DeliveryOptions) => void,
) {
  const dispatch = useAppDispatch();
  const pickUp = useAppSelector(getBopisShipment);
  const { open } = useNavigator();

  async function load() {
    await calculateBasket(dispatch, cartId, { ...WITH_SHIPPING_PRICES, silent: true });
    const methods = shippingAddressIsRequired
      ? await commerceDataSource.getShippingMethods(cartId)
      : undefined;
    return {
      isUndeliverable: methods?.deliveries.length === 0,
      me: getHomeOptions(methods?.deliveries ?? [], savedAddress),
    };
  }

  const { data, dataUpdatedAt, isPlaceholderData, isLoading, isError, refetch } = useQuery({
    queryKey: ['deliveryOptions', cartId, savedAddress, shippingAddressIsRequired],
    queryFn() {
      const action = Dynatrace.enterManualAction(string(keys.dtCustomActions.checkoutShipping));
      return load().finally(() => action.leaveAction());
    },
    placeholderData: keepPreviousData,
    enabled: isDataSource(commerceDataSource),
  });

  // What arrived "tomorrow" does so no more.
  useReturn(() => {
    if (data && !isSameDay(dataUpdatedAt, Date.now())) void refetch();
  });

  // An address that is saved again, unchanged, asks again for what failed.
  const askAgain = useEffectEvent((_address?: CheckoutAddressValues) => {
    if (isError) void refetch();
  });
  useEffect(() => askAgain(savedAddress), [savedAddress]);

  const options: DeliveryOptions = {
    me: data?.me ?? NO_ITEMS,
    bopis: pickUp && convertBopisShipmentToCheckoutDelivery(pickUp),
  };

  // A shopper who is on another tab by now hears of it on coming back.
  const isInView = useIsInView();
  const mustLeave = isInView && !isPlaceholderData && data?.isUndeliverable;
  useEffect(() => {
    if (!mustLeave) return;
    setShowCheckoutNotication(dispatch, true);
    void open(...toCart());
  }, [dispatch, mustLeave, open]);

  const follow = useEffectEvent((_loaded: unknown) => onLoad(options));
  useEffect(() => {
    if (data && !isPlaceholderData) follow(data);
  }, [data, isPlaceholderData]);

  const hasNone = shippingAddressIsRequired ? options.me.length === 0 : !options.bopis;
  return { options, hasFailed: isError || (data !== undefined && hasNone), isLoading, loadAgain: refetch };
}
