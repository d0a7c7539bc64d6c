/*
 * Drives `httpAdapter` and `fetch` against an HTTP server on this machine, so that redirects,
 * cookies and failures are real ones. The path of a request picks its answer. Unless a path has
 * its own, the answer echoes the method and the Cookie header that arrived, which is how the tests
 * see what was sent.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import axios from 'axios';
import { fakeDevice } from '@/testing/device';
import { cookieStore } from './cookieStore';
import { fetch } from './fetch';
import { httpAdapter } from './httpAdapter';

let server: Server;
let origin: string;
const client = axios.create({ adapter: httpAdapter });

beforeAll(async () => {
  server = createServer((request, response) => {
    // Left without an answer, so that only a timeout or an abort can end the request.
    if (request.url === '/stall') return;
    if (request.url === '/half' || request.url === '/empty') {
      response
        .writeHead(200, { 'content-type': 'application/json' })
        .end(request.url === '/half' ? '{"order_no":"12' : '');
      return;
    }
    if (request.url === '/page') {
      response.writeHead(200, { 'content-type': 'text/html' }).end('<title>Welcome to our hotel</title>');
      return;
    }
    if (request.url === '/login') {
      response.writeHead(303, {
        location: '/landing?code=1',
        'set-cookie': ['session=a; Path=/; Expires=Wed, 21 Oct 2099 07:28:00 GMT', 'theme=b; Path=/'],
      });
    } else {
      response.writeHead(request.url === '/missing' ? 404 : 200, { 'set-cookie': ['x=1', 'y=2'] });
    }
    // `JSON.stringify` drops an undefined `cookie`, so a request without cookies is echoed as its
    // method alone.
    response.end(JSON.stringify({ method: request.method, cookie: request.headers.cookie }));
  });
  // Port 0 has the system pick a free port, which `address()` can tell only once the server
  // listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // The requests to /stall may still hold their connections, and `close` alone would wait for
  // them.
  server.closeAllConnections();
  server.close();
});

test('a redirect is followed with its cookies, and the final address is reported', async () => {
  const response = await fetch(`${origin}/login`, { method: 'POST' });

  expect(response.url).toBe(`${origin}/landing?code=1`);
  // The 303 turns the POST into a GET, and the cookies set by the redirect itself must already
  // reach its target.
  expect(await response.json()).toEqual({ method: 'GET', cookie: 'session=a; theme=b' });
});

test('without credentials the cookie store is neither read nor written', async () => {
  await cookieStore.setFromResponse(origin, 'session=a');

  const response = await client.get('/document', {
    baseURL: origin,
    params: { q: 'a' },
    withCredentials: false,
  });

  expect(response.data).toEqual({ method: 'GET' });
  expect(response.headers['set-cookie']).toEqual(['x=1', 'y=2']);
  expect(response.request.responseURL).toBe(`${origin}/document?q=a`);
  // The answer's x and y reached the caller above, but the store still holds `session` alone.
  expect(await cookieStore.getAll()).toMatchObject([{ name: 'session' }]);
});

test('a refusal, a timeout, a cancellation and a dead network can be told apart', async () => {
  await expect(client.get(`${origin}/missing`)).rejects.toMatchObject({
    response: { status: 404, data: { method: 'GET' } },
  });
  await expect(client.get(`${origin}/stall`, { timeout: 20 })).rejects.toMatchObject({
    code: 'ECONNABORTED',
  });

  const controller = new AbortController();
  // The abort comes while the request is waiting, so it has to travel from the caller's signal to
  // the one that `sendRequest` gets.
  setTimeout(() => controller.abort(), 20);
  await expect(client.get(`${origin}/stall`, { signal: controller.signal })).rejects.toMatchObject({
    code: 'ERR_CANCELED',
  });

  // What Android makes of a connection that breaks within the answer.
  await expect(client.get(`${origin}/half`)).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  // What a hotel's Wi-Fi makes of any request.
  await expect(client.get(`${origin}/page`)).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  const page = await client.get(`${origin}/page`, { responseType: 'text' });
  expect(page.data).toContain('Welcome');
  // The order history says so that there are no orders.
  await expect(client.get(`${origin}/empty`)).resolves.toMatchObject({ data: '' });
  // Comes last, as nothing in this test brings the device back online.
  fakeDevice.online = false;
  await expect(client.get(`${origin}/document`)).rejects.toMatchObject({ message: 'Network Error' });
});
