import type { OrderParts } from '@/commerce/orders/orderParts';
import type { AddressRequest } from '@/commerce/records/address';

/** What the shopper saw at the press, and whom the card bills. */
export interface CardOrder {
  approved: OrderParts;
  billing: AddressRequest;
}
