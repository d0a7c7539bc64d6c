import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { compact } from 'es-toolkit/array/compact';
import { isGiftWrapItem } from '@/commerce/cart/giftWrap';
import { isCourierMethod, isPickUp } from '@/commerce/delivery/shippingMethods';
import type { NormalizedAddress } from '@/commerce/records/address';
import type { PlacedOrder, PlacedOrderItem, PlacedOrderShipment } from '@/commerce/records/order';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { readDate } from '@/foundation/utils/readDate';

const FULL_DATE = /^\d{2}\/\d{2}\/\d{4}$/;

export const goesByCourier = ({ shippingMethod }: PlacedOrderShipment) => isCourierMethod(shippingMethod?.id);

export const getShipmentLines = (order: PlacedOrder, shipment: PlacedOrderShipment): PlacedOrderItem[] =>
  order.productItems.filter(
    (line) =>
      !isGiftWrapItem(line) && (line.shipmentId === shipment.id || (line.bopis && isPickUp(shipment))),
  );

/** The backend keeps the home shipment in an order that is collected whole. It is not worth showing. */
export const getFilledShipments = (order: PlacedOrder): PlacedOrderShipment[] =>
  order.shipments.filter((shipment) => getShipmentLines(order, shipment).length > 0);

/** Beside a courier's shipment, the others keep the date that the checkout promised for them. */
export function getEstDeliveryDate(
  shipment: PlacedOrderShipment,
  hasCourierShipment: boolean,
  deliveryOptions: ShippingDelivery[],
): string | undefined {
  if (!hasCourierShipment || goesByCourier(shipment)) return shipment.estDelivery;
  const promised = deliveryOptions.find(({ id }) => id === shipment.shippingMethod?.id)?.estDeliveryDate;
  return promised && FULL_DATE.test(promised) ? promised : shipment.estDelivery;
}

export function stitchTogetherAddress({
  address1,
  address2,
  city,
  stateCode,
  postalCode,
}: Partial<NormalizedAddress>): string {
  const street = compact([address1, address2]).join(',\n');
  const place = compact([city, stateCode && postalCode && `${stateCode} ${postalCode}`]).join(', ');
  return compact([street, place]).join('\n');
}

/** The day on which a virtual gift card is sent, such as "March 5, 2027". */
export function formatGiftDeliveryDate(text?: string): string | undefined {
  const date = readDate(text, 'local');
  return isValid(date) ? format(date, 'MMMM d, yyyy') : undefined;
}
