/*
 * Stores cookies as if a shop's page had set them, and checks the header for another address: by
 * path, domain, expiry and replacement.
 */
import { cookieJar } from '@/testing/device';

/**
 * A cookie without a Path gets this address's directory, "/account", which covers
 * "/account/profile" but not "/accounts".
 */
const SET_AT = 'https://www.shop.test/account/orders';

test.each([
  ['a=1', 'https://www.shop.test/account/profile', 'a=1'],
  ['a=1', 'https://www.shop.test/accounts', ''],
  ['a=1; Path=/', 'https://api.www.shop.test/', ''],
  ['a=%3D; Path=/; Domain=.shop.test', 'https://api.shop.test/', 'a=%3D'],
  ['a=1; Path=/; Domain=other.test', 'https://other.test/', ''],
  ['a=1; Path=/; Expires=Thu, 01 Jan 1970 00:00:00 GMT', 'https://www.shop.test/', ''],
])('"%s" gives %s the header "%s"', (setCookie, url, header) => {
  cookieJar.store(SET_AT, setCookie);
  expect(cookieJar.header(url)).toBe(header);
});

// Max-Age=0 makes b expire at once.
test('a later answer replaces or deletes a cookie', () => {
  for (const setCookie of ['a=1', 'b=1', 'a=2', 'b=; Max-Age=0']) cookieJar.store(SET_AT, setCookie);
  expect(cookieJar.header(SET_AT)).toBe('a=2');
});
