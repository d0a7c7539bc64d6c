import type { NormalizedShipment } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import {
  bopisShippingMethodId,
  nextDayShippingMethodId,
  sameDayShippingMethodId,
} from '@/foundation/constants/commerce';

/** Has a recalculation work out the price of each shipping method too. */
export const WITH_SHIPPING_PRICES = { params: { shippingMethodPricesInclude: true } };

/** Whether the method is same-day or next-day delivery. */
export const isCourierMethod = (methodId?: string) =>
  methodId === sameDayShippingMethodId || methodId === nextDayShippingMethodId;

/** Whether a shipment of a bag or an order is collected in a store. */
export const isPickUp = ({ shippingMethod }: { shippingMethod?: { id?: string } }) =>
  shippingMethod?.id === bopisShippingMethodId;

/** What a bag has delivered to the shopper. */
export const findHomeShipment = (shipments: NormalizedShipment[] = []) =>
  shipments.find((shipment) => shipment.id === DeliveryOption.Home && !isPickUp(shipment));
