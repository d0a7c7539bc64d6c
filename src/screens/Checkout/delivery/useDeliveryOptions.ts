import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { isSameDay } from 'date-fns/isSameDay';
import { pick } from 'es-toolkit/object/pick';
import { commerceDataSource } from '@/commerce/dataSource';
import { convertBopisShipmentToCheckoutDelivery } from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import { findHomeShipment, isPickUp, WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import { isDataSource } from '@/commerce/isDataSource';
import { orderParts } from '@/commerce/orders/orderParts';
import { PLACE_FIELDS } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import { toCart } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import { isEqual } from '@/foundation/utils/isEqual';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useReturn } from '@/platform/appState/useReturn';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DeliveryOptions } from '@/screens/Checkout/types';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { takeTurn } from '@/state/cart/changeBasket';
import { preparePickUp } from '@/state/cart/pickUps';
import { setShowCheckoutNotication } from '@/state/global/setters';
import { useAppDispatch } from '@/state/hooks';
import { NO_ITEMS } from '@/state/selectors/noItems';
import { getHomeOptions } from './deliveryRules';

interface DeliveryQuery {
  cart: NormalizedCart | null;
  shippingAddressIsRequired: boolean;
  /** The basket knows where the order goes. */
  isDue: boolean;
}

/** Loads the options for each address and each change of the bag. The last ones stay until the next have arrived. */
export function useDeliveryOptions({ cart, shippingAddressIsRequired, isDue }: DeliveryQuery) {
  const dispatch = useAppDispatch();
  const { open } = useNavigator();
  const address = findHomeShipment(cart?.shipments)?.address;
  // The backend keeps the shipment when its last line has gone.
  const hasPickUps = cart?.items.some(({ bopis }) => bopis);
  const pickUp = hasPickUps ? cart?.shipments.find(isPickUp) : undefined;
  const place = shippingAddressIsRequired && address && pick(address, PLACE_FIELDS);

  // Couriers take some lines only, and a code can make a method free.
  const { items, promoCodes } = cart ? orderParts(cart) : {};
  const isOffered = isDataSource(commerceDataSource);

  async function load() {
    // The checkout's opening makes their shipment, and can fail to.
    if (hasPickUps && !pickUp) await preparePickUp(dispatch).catch(recordFailure);
    const { id } = await calculateBasket(dispatch, undefined, { ...WITH_SHIPPING_PRICES, silent: true });
    const methods = shippingAddressIsRequired
      ? await takeTurn((basket) => basket.getShippingMethods(id))
      : undefined;
    return {
      place,
      isUndeliverable: methods?.deliveries.length === 0,
      me: getHomeOptions(methods?.deliveries ?? [], address),
    };
  }

  const { data, dataUpdatedAt, isPlaceholderData, isLoading, isError, refetch } = useQuery({
    queryKey: ['deliveryOptions', cart?.id, items, promoCodes, cart?.subtotal?.value.toString(), place],
    queryFn() {
      const action = Dynatrace.enterManualAction(string(keys.dtCustomActions.checkoutShipping));
      return load().finally(() => action.leaveAction());
    },
    placeholderData: keepPreviousData,
    refetchOnWindowFocus: false,
    enabled: isDue && isOffered,
  });

  // What arrived "tomorrow" does so no more. That is all that ages here.
  useReturn(() => {
    if (data && !isSameDay(dataUpdatedAt, Date.now())) void refetch();
  });

  // A shopper who is on another tab by now hears of it on coming back.
  useWhenInView(!isPlaceholderData && data?.isUndeliverable === true, () => {
    setShowCheckoutNotication(dispatch, true);
    void open(...toCart());
  });

  const options: DeliveryOptions = {
    me: data?.me ?? NO_ITEMS,
    bopis: pickUp && convertBopisShipmentToCheckoutDelivery(pickUp),
  };
  const hasNone = shippingAddressIsRequired ? options.me.length === 0 : !options.bopis;
  // What could be delivered to the last address is nothing to choose from, and what there is none of may be on its way.
  const isOutdated = data !== undefined && (!isEqual(data.place, place) || (isPlaceholderData && hasNone));
  // A pick-up that has its shipment needs nothing that could not be read.
  const isHeldBack = isError && (shippingAddressIsRequired || hasNone);
  return {
    /** Without it, no order can be placed. */
    isOffered,
    options,
    hasFailed: isHeldBack || (data !== undefined && hasNone && !isOutdated),
    isLoading: isLoading || isOutdated,
    loadAgain: refetch,
  };
}
