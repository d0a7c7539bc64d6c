import { once } from 'node:events';
import { createServer, type RequestListener } from 'node:http';

/** Serves `listener` on loopback and a free port, unless told otherwise. */
export async function listen(listener: RequestListener, { host = '127.0.0.1', port = 0 } = {}) {
  const server = createServer(listener).listen(port, host);
  // Longer than any client keeps an idle connection, so that none is closed just as it is reused.
  server.keepAliveTimeout = 120_000;
  await once(server, 'listening');

  const address = server.address();
  return {
    server,
    origin: `http://${host}:${typeof address === 'object' ? address?.port : port}`,
    async close() {
      server.close().closeAllConnections();
      await once(server, 'close');
    },
  };
}
