/*
 * Serves the returns form, the list of an order's returnable pieces and a parcel's tracking page.
 * Orders are looked up in the shop passed to `createOrderPages` on each request, so the pages
 * follow its current state. Both lists go through `linesTable`, which works out a status for each
 * line. A failed returns search shows the form again with a message, while an unknown tracking
 * number is handed on to the next route.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { isMerchandise } from '@/sandbox/shop/baskets/products';
import { statusOf, trackingNumberOf } from '@/sandbox/shop/orders/fulfilment';
import { allOrders } from '@/sandbox/shop/orders/orderHistory';
import type { Order, PricedLine, Shop } from '@/sandbox/shop/types';
import { layout, type Page } from './layout';

const FORM = 'dwfrm_orderreturn';
const RETURNS_TITLE = 'Exchanges and Returns';

const linesTable = (order: Order, lines: PricedLine[]) => html`<table>
  <tr><th>Item</th><th>Qty</th><th>Status</th></tr>
  ${lines.map(
    ({ line, product }) =>
      html`<tr><td>${product.name}</td><td>${line.quantity}</td><td>${statusOf(order, line)}</td></tr>`,
  )}
</table>`;

/**
 * Without an error the expression gives undefined, which `html` renders as nothing, so the first
 * visit shows the form alone.
 */
const searchPage = (error?: string): Page => ({
  title: RETURNS_TITLE,
  body: html`<form id="${FORM}" method="post" action="/returns">
    ${error && html`<p class="error-form" role="alert">${error}</p>`}
    <label>Order number <input id="${FORM}_orderNumber" name="orderNumber" required /></label>
    <label>Billing ZIP code <input id="${FORM}_billPostal" name="postalCode" required /></label>
    <button name="${FORM}_searchitems">Find my order</button>
  </form>`,
});

/** The order's returnable pieces, for whoever knows both its number and its billing postal code. */
export function returnsPage(shop: Shop, search: { orderNumber?: unknown; postalCode?: unknown }): Page {
  const order = allOrders(shop).find(({ number }) => number === search.orderNumber);
  // The empty postal code is ruled out first. Otherwise an unknown order number sent without a
  // postal code would compare undefined with undefined and count as a match. One message covers
  // both a wrong number and a wrong code, so the answer does not tell which of them failed.
  if (!search.postalCode || order?.basket.billingAddress?.postal_code !== search.postalCode || !order) {
    return searchPage('We could not find an order with that number and ZIP code.');
  }
  // Lines whose quantity is down to zero are left out, and so are products that do not count as
  // merchandise.
  const lines = order.pricing.lines.filter(
    ({ line, product }) => line.quantity > 0 && isMerchandise(product),
  );
  return {
    title: RETURNS_TITLE,
    body: html`<h2>Order ${order.number}</h2>
      ${linesTable(order, lines)}
      <p>Send any of these back with the prepaid label in your parcel, or bring them to one of our stores.</p>`,
  };
}

/**
 * Returns the first order with a line under this number, showing only the lines in that parcel, as
 * one order may have several.
 */
function trackingPage(shop: Shop, number: string): Page | undefined {
  for (const order of allOrders(shop)) {
    const lines = order.pricing.lines.filter(({ line }) => trackingNumberOf(order, line) === number);
    if (lines.length > 0)
      return { title: 'Your Parcel', body: html`<h2>${number}</h2>${linesTable(order, lines)}` };
  }
  return undefined;
}

export const createOrderPages = (shop: Shop) =>
  new Hono()
    .get('/returns', (c) => c.html(layout(searchPage())))
    .post('/returns', async (c) => c.html(layout(returnsPage(shop, await c.req.parseBody()))))
    .get('/track', async (c, next) => {
      const page = trackingPage(shop, c.req.query('number') ?? '');
      // `next()` lets a later handler answer, so an unknown number gets no page from here.
      return page ? c.html(layout(page)) : next();
    });
