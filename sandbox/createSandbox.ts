import { setTimeout as sleep } from 'node:timers/promises';
import { getRequestListener } from '@hono/node-server';
import { Hono } from 'hono';
import { createBreakages } from './http/breakages';
import { mirrorRedirect, mirrorSetCookie, restoreMirroredHeaders } from './http/mirrorHeaders';
import { describeRefusal, describeRequest, type LoggedRequest } from './http/requestLog';
import { sendNulls } from './http/sendNulls';
import { services } from './services';
import { createShop } from './shop/createShop';

/** A sandbox that runs for days keeps only its latest requests. */
const REQUEST_LOG_LIMIT = 10_000;

const SERVER_FAULT = {
  _v: '20.10',
  fault: { type: 'InternalServerError', message: 'Internal Server Error' },
};

/** Gives another document in place of one that a backend sends. */
export type Alteration = (document: unknown, request: LoggedRequest) => unknown;

export interface SandboxSettings {
  /** Milliseconds by which each answer comes late, as on a slow network. */
  answerDelay?: number;
  /** Is told of each request that a backend refuses. */
  onRefusal?: (refusal: string) => void;
}

/** One shop with all its backends, a log of what it was asked, and a way to make chosen requests go wrong. */
export function createSandbox({ answerDelay = 0, onRefusal }: SandboxSettings = {}) {
  const shop = createShop();
  const requests: LoggedRequest[] = [];
  const breakages = createBreakages();
  const alterations = new Set<Alteration>();

  const app = new Hono().use(sendNulls);
  for (const [basePath, service] of services) app.route(basePath, service(shop));

  async function alter(response: Response, request: LoggedRequest): Promise<Response> {
    if (alterations.size === 0 || !response.headers.get('content-type')?.includes('json')) return response;
    const document = [...alterations].reduce(
      (altered, alteration) => alteration(altered, request),
      await response.json(),
    );
    return Response.json(document, response);
  }

  /** Gives the answer, or nothing when the connection is to drop. */
  async function answer(sent: Request): Promise<Response | undefined> {
    const headers = restoreMirroredHeaders(sent.headers);
    const body = await sent.text();
    const entry = describeRequest(sent, headers, body);
    if (requests.push(entry) > REQUEST_LOG_LIMIT) requests.shift();

    const { failure, mended } = breakages.springOn(entry) ?? {};
    if (failure === 'drop') return undefined;
    if (failure === 'stall') await mended;

    let response: Response;
    if (typeof failure === 'object' && failure.status === 204) {
      response = new Response(null, { status: 204, headers: failure.headers });
    } else if (typeof failure === 'object') {
      response = Response.json(failure.body ?? SERVER_FAULT, {
        status: failure.status,
        headers: failure.headers,
      });
    } else if (failure === 'not-json') {
      response = new Response('<html><body>Back soon</body></html>', {
        headers: { 'content-type': 'text/html' },
      });
    } else {
      const act = async () =>
        app.fetch(new Request(sent.url, { method: sent.method, headers, body: body || undefined }));
      if (failure === 'repeat') await act();
      response = await alter(await act(), entry);
    }
    // A browser asks for a few things at a time, so late pictures would keep the backends' answers back for minutes.
    if (answerDelay && !entry.url.startsWith('/images/')) await sleep(answerDelay);
    if (failure === 'late-answer') await mended;
    if (failure === 'lose-answer') return undefined;

    entry.status = response.status;
    if (onRefusal && response.status >= 400) onRefusal(await describeRefusal(entry, response));
    return mirrorSetCookie(mirrorRedirect(headers, response));
  }

  return {
    shop,
    requests,
    breakRequest: breakages.add,

    /** Has every document that the backends send altered, until the function that it gives is called. */
    alterAnswers(alteration: Alteration): () => void {
      alterations.add(alteration);
      return () => void alterations.delete(alteration);
    },

    /** Asks the sandbox without a socket. */
    async request(path: string, init?: RequestInit): Promise<Response> {
      const response = await answer(new Request(new URL(path, 'http://localhost'), init));
      if (!response) throw new Error('The connection was dropped');
      return response;
    },

    listener: getRequestListener(
      async (request, { incoming }) => {
        const response = await answer(request);
        if (response) return response;
        // Browsers silently repeat a request whose connection closes before the first byte of an answer.
        incoming.socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1024\r\n\r\n');
        return new Promise<never>(() => {});
      },
      { overrideGlobalObjects: false },
    ),
  };
}

export type Sandbox = ReturnType<typeof createSandbox>;
