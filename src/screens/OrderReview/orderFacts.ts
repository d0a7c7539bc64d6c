import { isPickUp } from '@/commerce/delivery/shippingMethods';
import type { PlacedOrder } from '@/commerce/records/order';

const NAMELESS = 'Customer';

export const checkIfHasBopis = ({ shipments }: PlacedOrder) => shipments.some(isPickUp);

const getFirstName = (name: string) => name.split(' ')[0];

/** A guest who picks up and pays by gift cards alone has given no name. Such an order is billed to the store. */
const isBilledToStore = ({ billingAddress, pickup }: PlacedOrder) =>
  pickup !== undefined && billingAddress?.lastName === pickup.storeId;

export const getNameToThank = (order: PlacedOrder, accountFirstName?: string) =>
  accountFirstName || (!isBilledToStore(order) && getFirstName(order.customerName)) || NAMELESS;
