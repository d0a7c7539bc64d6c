/*
 * Serves order history and detail, returns, gift card balances and notify-me sign-ups. Each route
 * first passes protect, which takes either a shopper's bearer token or the storefront's
 * credential. The two order services also need a session that leads to a member, and look only at
 * that member's orders. All routes work on the one shop passed in, and sign-ups are added to it.
 */
import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { object, string } from 'yup';
import { findVariant } from '@/sandbox/catalogue/catalogue';
import { findGiftCard } from '@/sandbox/payments/basketPayments';
import { settings } from '@/sandbox/settings';
import { findSession } from '@/sandbox/shop/customers/sessions';
import { orderHistory } from '@/sandbox/shop/orders/orderHistory';
import type { Shop } from '@/sandbox/shop/types';
import { bearerTokenOf, requireShopper } from '@/sandbox/shopApi/access';
import { originOf, readBody } from '@/sandbox/shopApi/requests';
import { layout } from '@/sandbox/storefrontPages/layout';
import { returnsPage } from '@/sandbox/storefrontPages/orderPages';
import { historyEntry, orderDetail } from './orderServiceDocuments';

const ORDERS_PER_PAGE = 5;
const STOREFRONT_CREDENTIAL = `Basic ${Buffer.from(settings.storefrontAuth).toString('base64')}`;

const balanceRequestSchema = object({ CardNum: string().required(), Pin: string().required() });

/** The order services answer 200 with an error body. */
const serviceError = (c: Context, description: string, more?: { TotalNumberOfRecords: number }) =>
  c.json({ status: 'Error', description, ...more });

export function createControllers(shop: Shop) {
  const service = new Hono();

  const protect: MiddlewareHandler = async (c, next) => {
    // A request with a bearer token is judged by that token alone; the Basic credential counts
    // only when there is none.
    if (bearerTokenOf(c)) requireShopper(shop, c);
    else if (c.req.header('Authorization') !== STOREFRONT_CREDENTIAL) {
      return c.text('Unauthorized', 401);
    }
    return next();
  };

  // Passing protect is not enough here: the storefront's credential names no customer, so the
  // session has to.
  const signedInMember = (c: Context) => shop.members.get(findSession(shop, c)?.customerId ?? '');

  service.get('/default/SterlingOrderHistoryService-OrderHistoryService', protect, (c) => {
    const member = signedInMember(c);
    // A history that cannot be read counts no orders either.
    if (!member) return serviceError(c, 'No customer session was found', { TotalNumberOfRecords: 0 });

    const orders = orderHistory(shop, member.id);
    if (orders.length === 0) return c.json({ status: 'Success' });
    const lastKey = c.req.header('x-last-order-header-key');
    // A missing or unknown key gives -1 + 1 = 0, the first page. With 12 orders, the key of the
    // fifth starts the next page at index 5, and the key of the last gives an empty page without a
    // new key.
    const start = orders.findIndex(({ number }) => number === lastKey) + 1;
    const page = orders.slice(start, start + ORDERS_PER_PAGE);
    return c.json({
      status: 'Success',
      Order: page.map((order) => historyEntry(order, originOf(c))),
      lastOrderHeaderKey: page.at(-1)?.number,
      TotalNumberOfRecords: orders.length,
    });
  });

  service.get('/default/SterlingOrderHistoryService-OrderDetailsService', protect, (c) => {
    const member = signedInMember(c);
    if (!member) return serviceError(c, 'No customer session was found');

    // Searches the member's own history, so a number from outside it is answered as not found.
    const order = orderHistory(shop, member.id).find(({ number }) => number === c.req.header('x-order-no'));
    return order ? c.json(orderDetail(order, originOf(c))) : serviceError(c, 'Order not found');
  });

  service.post('/default/Returns-UpdateFromApp', protect, (c) => {
    // Both values come from headers, not from the body, and either may be undefined.
    const search = {
      orderNumber: c.req.header('x-order-no'),
      postalCode: c.req.header('x-billing-postal-code'),
    };
    return c.html(layout(returnsPage(shop, search)));
  });

  service.post('/en_US/FirstDataGCService-ReturnGCBalance', protect, async (c) => {
    const { CardNum, Pin } = await readBody(c, balanceRequestSchema);
    // When no card matches, the answer is still a 200, told apart by its Status and the lack of a
    // balance.
    const giftCard = findGiftCard(shop, CardNum, Pin);
    return c.json(
      giftCard ? { Status: 'success', Balance: giftCard.balance.toNumber() } : { Status: 'error' },
    );
  });

  service.get('/en_US/Product-TriggerEmailForNotify', protect, (c) => {
    const { mymail: email, productstyleid: variantId = '' } = c.req.query();
    // Nothing is kept unless the email is valid and the id, which is a variant's despite the
    // parameter's name, is in the catalogue.
    if (!string().email().required().isValidSync(email) || !findVariant(variantId)) {
      return c.json({ success: false }, 400);
    }
    shop.notifyMeSignUps.push({ email, variantId });
    return c.json({ success: true });
  });

  return service;
}
