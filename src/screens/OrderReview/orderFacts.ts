import type { PlacedOrder, PlacedOrderShipment } from '@/commerce/records/order';
import { bopisShippingMethodId } from '@/foundation/constants/commerce';

const NAMELESS = 'Customer';

export const isPickUp = ({ shippingMethod }: PlacedOrderShipment) =>
  shippingMethod?.id === bopisShippingMethodId;

export const checkIfHasBopis = ({ shipments }: PlacedOrder) => shipments.some(isPickUp);

const getFirstName = (name: string) => name.split(' ')[0] || undefined;

export const getNameToThank = ({ customerName }: PlacedOrder, accountFirstName?: string) =>
  accountFirstName ?? getFirstName(customerName) ?? NAMELESS;
