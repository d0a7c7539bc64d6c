/*
 * Extends the purchase members shared with baskets by an order's number, token and statuses, all
 * optional.
 */
import type { PurchaseDocument } from './basket';

export interface OrderDocument extends PurchaseDocument {
  order_no?: string;
  order_token?: string;
  creation_date?: string;
  channel_type?: string;
  confirmation_status?: string;
  customer_name?: string;
  payment_status?: string;
  site_id?: string;
  status?: string;
}
