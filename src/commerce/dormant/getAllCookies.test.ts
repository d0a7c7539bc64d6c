/*
 * Stores one cookie on each of two hosts and expects both in one string, joined by a semicolon
 * without a space.
 */
import { cookieStore } from '@/platform/http/cookieStore';
import { getAllCookies } from './getAllCookies';

it('gives the cookies of every host', async () => {
  await cookieStore.setFromResponse('https://shop.example', 'a=1; Path=/');
  await cookieStore.setFromResponse('https://elsewhere.example', 'b=2; Path=/');
  expect(await getAllCookies()).toBe('a=1;b=2');
});
