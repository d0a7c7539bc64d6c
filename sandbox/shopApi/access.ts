import type { Context, MiddlewareHandler } from 'hono';
import { settings } from '@/sandbox/settings';
import { basketNotFound } from '@/sandbox/shop/baskets/baskets';
import type { Basket, Shop } from '@/sandbox/shop/types';
import { Fault } from './Fault';

export const bearerTokenOf = (c: Context) => /^Bearer (.+)$/.exec(c.req.header('Authorization') ?? '')?.[1];

/** The holder of the request's access token, even when that token has expired. */
export function requireTokenHolder(shop: Shop, c: Context) {
  const token = bearerTokenOf(c);
  if (!token) {
    throw new Fault(401, 'AuthorizationHeaderMissingException', 'A bearer token is required.');
  }
  const holder = shop.logins.accessTokens.get(token);
  if (!holder) throw new Fault(401, 'InvalidAccessTokenException', 'The access token is invalid.');
  return holder;
}

export function requireShopper(shop: Shop, c: Context) {
  const shopper = requireTokenHolder(shop, c);
  if (shopper.expiresAt <= Date.now()) {
    throw new Fault(401, 'ExpiredTokenException', 'The access token has expired.');
  }
  return shopper;
}

/** The customer id of the path, which must be the token's own. */
export function requireOwnCustomerId(shop: Shop, c: Context) {
  const { customerId } = requireShopper(shop, c);
  if (c.req.param('customerId') !== customerId) {
    throw new Fault(403, 'InvalidCustomerException', 'The token belongs to another customer.');
  }
  return customerId;
}

export function requireMember(shop: Shop, c: Context) {
  const member = shop.members.get(requireOwnCustomerId(shop, c));
  if (!member) {
    throw new Fault(403, 'RegisteredCustomerRequiredException', 'Guests have no account.');
  }
  return member;
}

export const isTamselApp = (c: Context) => c.req.header('x-apptype') === 'DAZEDEVED';

/** Prices and delivery depend on which app asks, so a basket remembers the latest request's. */
export function noteChannel(basket: Basket, c: Context) {
  basket.channel = {
    isTamsel: isTamselApp(c),
    employeeTermsAccepted: c.req.header('x-employee-tnc') === 'true',
    localDeliveryEnabled: c.req.header('x-enable-sts-sdd') === 'true',
  };
  return basket;
}

/** Another shopper's basket is answered like one that does not exist. */
export function requireBasket(shop: Shop, c: Context, basketId = c.req.param('basketId') ?? '') {
  const { customerId } = requireShopper(shop, c);
  const basket = shop.baskets.get(basketId);
  if (basket?.customerId !== customerId) throw basketNotFound(basketId);
  return noteChannel(basket, c);
}

/** Every request names the client, by its id or by a token. A token that is sent must be good. */
export const checkClient =
  (shop: Shop): MiddlewareHandler =>
  async (c, next) => {
    const clientId = c.req.header('x-dw-client-id') ?? c.req.query('client_id');
    const token = bearerTokenOf(c);
    if (!clientId && !token) {
      throw new Fault(400, 'MissingClientIdException', 'The client id is missing.');
    }
    if (clientId && clientId !== settings.commerceClientId) {
      throw new Fault(401, 'UnknownClientIdException', `The client id '${clientId}' is unknown.`);
    }
    if (token && !c.req.path.endsWith('/customers/auth')) requireShopper(shop, c);
    await next();
  };
