import { isPickUp } from '@/commerce/delivery/shippingMethods';
import type { PlacedOrder } from '@/commerce/records/order';

const NAMELESS = 'Customer';

export const checkIfHasBopis = ({ shipments }: PlacedOrder) => shipments.some(isPickUp);

const getFirstName = (name: string) => name.split(' ')[0];

export const getNameToThank = ({ customerName }: PlacedOrder, accountFirstName?: string) =>
  accountFirstName || getFirstName(customerName) || NAMELESS;
