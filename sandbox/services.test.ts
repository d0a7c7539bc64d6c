/*
 * Checks how the assembled sandbox turns requests down: missing keys, faults of the shop API and
 * the reasons it reports. Requests go through the whole sandbox, so base paths and access checks
 * are covered too. Each case creates its own sandbox.
 */
import { createSandbox } from './createSandbox';
import { settings } from './settings';
import { shopSamples } from './shop/shopSamples';
import { signedIn } from './testing/shoppers';

const SHOP_API = '/qmdapi/dw/shop/v20_10';
const CLIENT = `client_id=${settings.commerceClientId}`;

// These requests carry no valid credentials, and the similar-items one names a foreign client id.
it.each([
  ['GET', '/proxy/dtc/digital/v1/product_search'],
  ['POST', `/einstein/v3/personalization/recs/${settings.einsteinSiteId}/products-in-a-category`],
  ['POST', '/similar/similar-items?products=100001&clientId=other'],
  ['POST', '/experian/address/search/v1'],
])('refuses %s %s without its key', async (method, path) => {
  expect((await createSandbox().request(path, { method })).status).toBe(401);
});

// The third path joins 25 ids with commas, and a count of 201 is one above the search limit of
// 200. Only the status and the fault's type are compared.
it.each([
  [`/products/nothing?${CLIENT}`, 404, 'ProductNotFoundException'],
  [`/categories/nothing?${CLIENT}`, 404, 'CategoryNotFoundException'],
  [`/products/(${Array(25).fill('100001')})?${CLIENT}`, 400, 'ConstraintViolationException'],
  [`/product_search?count=201&${CLIENT}`, 400, 'ConstraintViolationException'],
])('answers %s with a fault', async (path, status, type) => {
  const response = await createSandbox().request(SHOP_API + path);
  expect([response.status, await response.json()]).toMatchObject([status, { fault: { type } }]);
});

// The expected lines lack "?secret=1", the nickname and the number sent as a password, so a report
// that leaked one of them would fail the comparison.
it('tells why it refuses a request, but neither the query nor the value', async () => {
  const refusals: string[] = [];
  const sandbox = createSandbox({ onRefusal: (refusal) => refusals.push(refusal) });
  const { send } = await signedIn(sandbox, shopSamples.member);
  const account = `/customers/${shopSamples.member.id}`;
  await send('PATCH', `${account}?secret=1`, { c_nickname: 'May' });
  await send('PUT', `${account}/password`, { current_password: 13572468, password: 'Another#9753' });

  expect(refusals).toEqual([
    `PATCH ${SHOP_API}${account} answered 400: this field has unspecified keys: c_nickname`,
    `PUT ${SHOP_API}${account}/password answered 400: current_password must be a \`string\` type`,
  ]);
});
