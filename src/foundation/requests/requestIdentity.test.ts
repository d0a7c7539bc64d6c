/**
 * @os android
 */
import { env } from '@/framework/env/env';
import { getBasicAuthCredential } from './getBasicAuthCredential';
import { getUserAgent } from './getUserAgent';

// The 34 comes from `device.osVersion`.
test('on Android the user agent carries the API level', () => {
  expect(getUserAgent()).toBe('App com.example.shop v1.2.3 (android/34)');
});

// Only the first colon splits: "store:pa:ss" is cut at index 5, and the password keeps its own
// colon. Without a colon there is no credential.
test.each([
  ['store:pa:ss', { username: 'store', password: 'pa:ss' }],
  ['store', undefined],
  [undefined, undefined],
])('the storefront credential %s', (hostAuth, credential) => {
  const setting = jest.replaceProperty(env.app, 'dataSource', { ...env.app.dataSource, hostAuth });
  expect(getBasicAuthCredential()).toEqual(credential);
  setting.restore();
});
