/*
 * Runs the HTTP client against a real server on this machine, whose paths echo a request, redirect
 * it, leave it hanging or spoil the answer. The server and a plain client are started once and
 * shared by the tests, while the fake device supplies the network's state.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { fakeDevice } from '@/testing/device';
import { cookieStore } from './cookieStore';
import { fetch } from './fetch';
import { HttpClient } from './HttpClient';
import { TimeoutError } from './sendRequest';

let server: Server;
let origin: string;
let client: HttpClient;

beforeAll(async () => {
  server = createServer((request, response) => {
    // Left without an answer, so that a request stays open until it times out or is aborted.
    if (request.url === '/stall') return;
    if (request.url?.startsWith('/echo')) {
      // Node gives header names in lower case, so "X-Key" from the client is found as "x-key".
      const { accept, 'content-type': type, 'x-key': key } = request.headers;
      let body = '';
      request.on('data', (part) => {
        body += part;
      });
      // The body comes in parts, so the echo has to wait for the end.
      request.on('end', () => response.end(JSON.stringify({ url: request.url, accept, type, key, body })));
      return;
    }
    // Both have status 200 and claim to be JSON, but one breaks off inside a string and the other
    // has no body.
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
      // After a 303 the client asks for the new address with GET, even if it began with POST. The
      // comma in the Expires date would trip up code that splits joined cookies at every comma.
      response.writeHead(303, {
        location: '/landing?code=1',
        'set-cookie': ['session=a; Path=/; Expires=Wed, 21 Oct 2099 07:28:00 GMT', 'theme=b; Path=/'],
      });
    } else {
      // Serves the remaining paths, "/landing" and "/document" among them.
      response.writeHead(request.url === '/missing' ? 404 : 200, { 'set-cookie': ['x=1', 'y=2'] });
    }
    response.end(JSON.stringify({ method: request.method, cookie: request.headers.cookie }));
  });
  // Port 0 lets the system pick a free one, which the next line reads back.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  client = new HttpClient({ baseURL: origin });
});

afterAll(() => {
  // Requests to "/stall" may still hold a connection open, and close() would wait for it.
  server.closeAllConnections();
  server.close();
});

test('a redirect is followed with its cookies, and the final address is reported', async () => {
  const response = await fetch(`${origin}/login`, { method: 'POST' });

  expect(response.url).toBe(`${origin}/landing?code=1`);
  expect(await response.json()).toEqual({ method: 'GET', cookie: 'session=a; theme=b' });
});

// The rows cover joining the address with or without a leading slash, parameters, headers and
// bodies. Parameters follow those already in the address: an array repeats its name, undefined and
// null are left out, and 0 stays. An object is sent as JSON and a string as it is. A request's own
// header replaces the default, whatever the case of its name.
test.each([
  [{ url: 'echo/a' }, { url: '/echo/a?version=2', key: 'default', body: '' }],
  [
    { url: '/echo?b=1', params: { c: ['d e', '&'], f: undefined, g: null, h: 0 } },
    { url: '/echo?b=1&version=2&c=d%20e&c=%26&h=0' },
  ],
  [{ url: '/echo', headers: { 'x-key': 'own' } }, { key: 'own' }],
  [{ url: '/echo', headers: { 'x-key': undefined } }, { accept: 'application/json, text/plain, */*' }],
  [
    { url: '/echo', method: 'POST', data: { a: [1] } },
    { type: 'application/json', body: '{"a":[1]}' },
  ],
  [
    {
      url: '/echo',
      method: 'POST',
      data: 'a=1',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
    },
    { type: 'application/x-www-form-urlencoded', body: 'a=1' },
  ],
])('%j is sent as %j', async (request, expected) => {
  const client = new HttpClient({
    baseURL: `${origin}/`,
    params: { version: 2 },
    headers: { 'X-Key': 'default', 'Content-Type': 'application/json' },
  });
  // Compares just the fields that a row names and passes over the rest of the echo.
  expect((await client.request(request)).data).toMatchObject(expected);
});

test('without credentials the cookie store is neither read nor written', async () => {
  // Puts a cookie in the store first, so that the test would notice if it were sent.
  await cookieStore.setFromResponse(origin, 'session=a');

  const response = await client.request({ url: `${origin}/document`, credentials: 'omit' });

  expect(response).toMatchObject({
    url: `${origin}/document`,
    data: { method: 'GET' },
    setCookies: ['x=1', 'y=2'],
  });
  // JSON leaves out undefined, so a request without a cookie header gives no such property.
  expect(response.data).not.toHaveProperty('cookie');
  // The array must match in length too, so a stored x or y would fail here.
  expect(await cookieStore.getAll()).toMatchObject([{ name: 'session' }]);
});

test('a refusal, a timeout, a cancellation and a dead network can be told apart', async () => {
  await expect(client.request({ url: '/missing' })).rejects.toMatchObject({
    response: { status: 404, data: { method: 'GET' } },
  });
  await expect(client.request({ url: '/stall', timeout: 20 })).rejects.toThrow(TimeoutError);

  const controller = new AbortController();
  // Aborts while the request is already waiting for its answer.
  setTimeout(() => controller.abort(), 20);
  await expect(client.request({ url: '/stall', signal: controller.signal })).rejects.toMatchObject({
    name: 'AbortError',
  });

  // Comes last, because the cases above need the network.
  fakeDevice.online = false;
  await expect(client.request({ url: '/document' })).rejects.toThrow('Network request failed');
});

test('a refusal tells what was asked for, but no secret that went with it', async () => {
  const secret = 'Bearer 1';
  const request = { method: 'POST', url: '/missing', headers: { authorization: secret }, data: { secret } };
  // The secret travels in three places: a header, the body and an extra property that the client
  // does not know. The catch turns the refusal into a value to inspect.
  const refusal = await client.request({ ...request, ...{ asker: { secret } } }).catch((error) => error);
  expect(refusal.config).toMatchObject({ method: 'POST', url: '/missing' });
  expect(JSON.stringify(refusal)).not.toContain(secret);
});

// Such answers fail with the same message as a dead network, although their status is 200.
test('what cannot be read as a document is no answer', async () => {
  // What Android makes of a connection that breaks within the answer.
  await expect(client.request({ url: '/half' })).rejects.toThrow('Network request failed');
  // What a hotel's Wi-Fi makes of any request.
  await expect(client.request({ url: '/page' })).rejects.toThrow('Network request failed');
  // Asked for as text, the same page is a proper answer.
  const page = await client.request({ url: '/page', responseType: 'text' });
  expect(page.data).toContain('Welcome');
  // The order history says so that there are no orders.
  await expect(client.request({ url: '/empty' })).resolves.toMatchObject({ data: '' });
});
