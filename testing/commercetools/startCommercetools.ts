/*
 * Runs the mock server as a child process and returns its address with the means to fill the cart
 * and stop it. The two processes talk through pipes: the child's first output is its address, and
 * the end of its input tells it to exit. The script path is relative, so the working directory
 * must be the project's root.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Starts a server that plays the commercetools project "shop". */
export async function startCommercetools() {
  const server = spawn(process.execPath, ['--import', 'tsx', 'testing/commercetools/server.mts'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  // Listens from the start, so that an early exit is not missed. `stop` waits on the same promise,
  // which is already settled if the server has ended by itself.
  const ended = once(server, 'exit');
  // Whichever comes first decides: an address, or an exit without one. The later exit after `stop`
  // causes no unhandled rejection, because the race has already attached its handlers.
  const origin = await Promise.race([
    once(server.stdout, 'data').then(String),
    ended.then(() => Promise.reject(new Error('The commercetools server did not start'))),
  ]);

  const call = async (path: string, authorization: string, body?: object) => {
    const headers = { authorization, 'content-type': 'application/json' };
    const answer = await fetch(origin + path, { method: 'POST', headers, body: JSON.stringify(body) });
    return answer.json();
  };

  return {
    origin,

    /** Fills the cart as another device of the shopper's does. The server has one shopper. */
    async putInCart(sku: string, quantity = 1) {
      const client = `Basic ${Buffer.from('app:secret').toString('base64')}`;
      const { access_token } = await call('/oauth/token?grant_type=client_credentials', client);
      const authorization = `Bearer ${access_token}`;
      const cart = await fetch(`${origin}/shop/me/active-cart`, { headers: { authorization } });
      // No active cart yet, so one is created with the line already in it.
      if (!cart.ok) {
        await call('/shop/carts', authorization, {
          currency: 'USD',
          country: 'US',
          lineItems: [{ sku, quantity }],
        });
        return;
      }
      // An update must name the cart's current version, so the cart is read afresh on each call.
      const { id, version } = await cart.json();
      const actions = [{ action: 'addLineItem', sku, quantity }];
      await call(`/shop/carts/${id}`, authorization, { version, actions });
    },

    async stop() {
      // Closing its input makes the server exit; waiting for that leaves no process behind.
      server.stdin.end();
      await ended;
    },
  };
}
