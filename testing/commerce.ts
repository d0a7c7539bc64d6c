import { plainFetch } from '@/commerce/client/plainFetch';
import { createCommerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { getToken, setToken } from '@/commerce/storage/credentials';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import type { CommerceToken, CommerceTokenBody, Credentials } from '@/commerce/tokens/types';
import type { CommerceDataSource } from '@/commerce/types';
import { env } from '@/framework/env/env';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { sandbox } from './sandbox';

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** A client that remembers no cart, as after a launch. */
export const newClient = (): CommerceDataSource => createCommerceDataSource(env.app.dataSource);

/** The requests so far whose "METHOD /path?query" contains or matches the pattern. */
export const requestsTo = (pattern: string | RegExp) =>
  sandbox().requests.filter(({ method, url }) =>
    typeof pattern === 'string' ? `${method} ${url}`.includes(pattern) : pattern.test(`${method} ${url}`),
  );

export async function storedToken(): Promise<CommerceToken> {
  const token = await getToken();
  if (!token) throw new Error('No token is stored');
  return token;
}

/** Moves the stored token's expiry to this many milliseconds from now. */
export async function expireTokenIn(ms: number): Promise<CommerceToken> {
  await setToken({ ...(await storedToken()), expiresAt: new Date(Date.now() + ms) });
  return storedToken();
}

/** Leaves the member's token on the device, and loads nothing. */
export async function signInAs(
  { email, password }: Credentials = shopSamples.member,
): Promise<CommerceToken> {
  const token = await SLASLogin(email, password);
  await setToken(token);
  return token;
}

/** A guest's token as apps had it before there was a login service. */
export async function olderGuestToken(): Promise<CommerceToken> {
  const { endpoint, clientId } = env.app.dataSource.apiConfig;
  const answer = await plainFetch(`${endpoint}customers/auth`, {
    method: 'POST',
    body: JSON.stringify({ type: 'guest' }),
    headers: { 'x-dw-client-id': clientId, 'Content-Type': 'application/json' },
  });
  const authorization = answer.headers.get('authorization') ?? undefined;
  return {
    token: { ...answer.json<CommerceTokenBody>(), authorization },
    expiresAt: answer.headers.get('expires') ?? '',
  };
}

export const quantitiesOf = ({ items }: NormalizedCart) =>
  Object.fromEntries(items.map(({ productId, quantity }) => [productId, quantity]));

export const newYorkAddress = {
  firstName: 'Maya',
  lastName: 'Lindqvist',
  address1: '245 W 17th St',
  city: 'New York',
  stateCode: 'NY',
  postalCode: '10011',
  countryCode: 'US',
  phone: '2125550142',
};

/** Takes the current basket up to placing the order, paid by gift card. */
export async function prepareOrder(client: CommerceDataSource): Promise<NormalizedCart> {
  const { number, pin } = shopSamples.giftCards.large;
  await client.setCustomerInfo({ email: 'shopper@example.com' });
  await client.setShipmentAddress({ shipmentId: 'me', address: newYorkAddress });
  const { id } = await client.setBillingAddress({ address: newYorkAddress });
  await client.addShippingMethod(id, 'me', (await client.getShippingMethods(id))?.defaultDeliveryId ?? '');
  return client.addPayment(id, {
    paymentMethodId: 'GIFT_CERTIFICATE',
    giftCertificateCode: number,
    giftCertificatePin: pin,
  });
}
