/*
 * Puts a mock in place of the transport to check that an abort outweighs an answer that still
 * arrives.
 */
import { sendRequest, TimeoutError } from './sendRequest';
import type { Transport } from './types';

const mockTransport = jest.fn<ReturnType<Transport>, Parameters<Transport>>();
// Jest lifts this above the imports, so the wrapper looks `mockTransport` up only when a request
// is sent.
jest.mock('./transport', () => ({
  transport: (...request: Parameters<Transport>) => mockTransport(...request),
}));

test('half an answer, as Android gives when time runs out, is no answer', async () => {
  mockTransport.mockImplementation(
    (url, { signal }) =>
      new Promise((resolve) => {
        const partial = { url, status: 200, statusText: '', headers: {}, setCookies: [], body: '{"order_' };
        // Resolves instead of rejecting, so only the check after the transport's return can make a
        // timeout of it.
        signal.addEventListener('abort', () => resolve(partial));
      }),
  );

  await expect(sendRequest('https://shop.example/orders', { timeout: 20 })).rejects.toThrow(TimeoutError);
});
