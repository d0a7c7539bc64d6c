import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Starts a server that plays the commercetools project "shop". */
export async function startCommercetools() {
  const server = spawn(process.execPath, ['--import', 'tsx', 'testing/commercetools/server.mts'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  const ended = once(server, 'exit');
  const origin = await Promise.race([
    once(server.stdout, 'data').then(String),
    ended.then(() => Promise.reject(new Error('The commercetools server did not start'))),
  ]);

  return {
    origin,
    async stop() {
      server.stdin.end();
      await ended;
    },
  };
}
