/*
 * Checks both ends of the refresh window: six minutes left is too early, and an expired token is
 * too late.
 */
import { MINUTE } from '@/testing/commerce';
import { shouldRefreshToken } from './shouldRefreshToken';

it('has a token refreshed in its last five minutes', () => {
  const isDueWith = (left: number) =>
    shouldRefreshToken({ token: { auth_type: 'guest' }, expiresAt: new Date(Date.now() + left) });
  expect([6 * MINUTE, 4 * MINUTE, -MINUTE].map(isDueWith)).toEqual([false, true, false]);
});
