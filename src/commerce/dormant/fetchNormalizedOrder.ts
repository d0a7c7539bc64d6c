/*
 * Maps an order document to the app's order record, using the shared normalizers for the header,
 * the lines and the payments and adding the fields of a fetched order. One currency, the
 * document's or else the default, applies to all the amounts.
 */
import { cartItem } from '@/commerce/normalizers/base/cart';
import { orderHeader } from '@/commerce/normalizers/base/orders';
import { instrument } from '@/commerce/normalizers/base/payments';
import { makeCurrency } from '@/commerce/normalizers/money';
import type { FetchedOrder } from '@/commerce/records/order';
import type { OrderDocument } from '@/commerce/wire/order';
import { defaultCurrency } from '@/foundation/constants/commerce';

/** The record of an order read back from the shop API, whose lines are priced after their discounts. */
export function fetchNormalizedOrder(document: OrderDocument): FetchedOrder {
  const { currency = defaultCurrency, customer_info: customer } = document;
  const money = (amount?: number | null) => makeCurrency(amount, currency);
  // The header is spread first, so the fields below win over any it shares with them. The total
  // falls back to product_total when order_total is null or missing.
  return {
    ...orderHeader(document, currency),
    total: money(document.order_total ?? document.product_total),
    subtotal: money(document.product_sub_total),
    shipping: money(document.shipping_total),
    tax: money(document.tax_total),
    productItems: (document.product_items ?? []).map((line) => {
      // The default steps in only for undefined. A line with price 100 and no discounted price
      // costs 100, with 70 it costs 70, and with null it has no price.
      const { price_after_item_discount: price = line.price } = line;
      return {
        ...cartItem(line, currency),
        price: money(price),
        totalPrice: money(price),
        images: line.images,
        shipmentId: line.shipment_id,
      };
    }),
    payments: (document.payment_instruments ?? []).map((entry) => ({
      ...instrument(entry),
      amount: money(entry.amount),
    })),
    customerInfo: customer && {
      email: customer.email,
      customerId: customer.customer_id,
      customerNumber: customer.customer_no,
      customerName: customer.customer_name,
    },
  };
}
