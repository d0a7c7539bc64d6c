/*
 * Runs the real transport over a replaced global `fetch`. A Cookie header from the caller switches
 * the system's cookies off, which leaves storing the answer's cookies to the transport.
 */
import { cookieStore } from './cookieStore';
import type { Transport } from './types';

// Every other test sends its requests through a stand-in.
const { transport } = jest.requireActual<{ transport: Transport }>('./transport');

const SHOP = 'https://shop.example/auth';

afterEach(() => jest.restoreAllMocks());

it("keeps the system's cookies out of a request that brings its own, and still stores those of the answer", async () => {
  // A `Map` passes value before name to `forEach`, just as `readAnswer` expects of headers. The
  // comma inside the date must not split the first cookie in two.
  const headers = new Map([
    ['set-cookie', 'a=1; Expires=Fri, 01 Jan 2100 00:00:00 GMT; Path=/, b=2; Path=/'],
  ]);
  const send = jest.fn().mockResolvedValue({ url: SHOP, status: 200, headers, text: async () => '' });
  jest.spyOn(globalThis, 'fetch').mockImplementation(send);

  await transport(SHOP, {
    method: 'POST',
    headers: { cookie: 'session=mine' },
    body: undefined,
    useCookies: true,
    signal: new AbortController().signal,
  });

  expect(send).toHaveBeenCalledWith(SHOP, expect.objectContaining({ credentials: 'omit' }));
  expect(await cookieStore.get(SHOP)).toMatchObject([
    { name: 'a', value: '1' },
    { name: 'b', value: '2' },
  ]);
});
