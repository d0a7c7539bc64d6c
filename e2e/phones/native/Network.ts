/*
 * Answers the app's fetch and cookie calls from the shop that the hardware object holds. A request
 * is built around a response object, and starting it fills that response once any redirects have
 * been followed. Both modules share one cookie jar, so a cookie set by a response shows up in the
 * cookie module, and clearing the stores there changes what later requests send.
 */
import { CookieJar, type StoredCookie } from '@/platform/http/CookieJar';
import { SharedObject } from './SharedObject';
import type { Hardware, NativeModule } from './types';

interface NativeRequestInit {
  method: string;
  headers: [string, string][];
  credentials: string;
}

interface Answer {
  response: Response;
  /** After redirects. */
  url: string;
  text: string;
}

/** Getters, because Expo's subclass reads them through `super`. */
class NativeResponse extends SharedObject {
  answer?: Answer;

  get _rawHeaders() {
    // An empty list until the answer has arrived, so spreading never meets undefined.
    return [...(this.answer?.response.headers ?? [])];
  }

  get status() {
    return this.answer?.response.status;
  }

  get url() {
    return this.answer?.url;
  }

  async text() {
    return this.answer?.text;
  }
}

/** The phone's HTTP stack and its cookie store. It reaches the sandbox and nothing else. */
export class Network {
  private cookies: StoredCookie[] = [];
  private readonly jar = new CookieJar({
    read: () => this.cookies,
    write: (cookies) => {
      this.cookies = cookies;
    },
  });

  constructor(private readonly hardware: Hardware) {}

  private async send(url: string, init: NativeRequestInit, body?: Buffer<ArrayBuffer>): Promise<Answer> {
    const { shop, report } = this.hardware;
    // Redirects come through here too, so one that leads away from the shop rejects the whole
    // request.
    if (!url.startsWith(shop.origin)) throw new Error(`Cannot reach ${url}`);
    if (/[^\x21-\x7e]|[|{}"<>^`]/.test(url)) report(`A phone would refuse or re-encode ${url}`);

    const usesCookies = init.credentials === 'include';
    const headers = new Headers([...init.headers]);
    if (usesCookies && this.jar.header(url)) headers.set('cookie', this.jar.header(url));
    const response = await shop.request(url, { method: init.method, headers, body });
    // Stored before a redirect is followed, so that the next hop already sends them.
    if (usesCookies) for (const cookie of response.headers.getSetCookie()) this.jar.store(url, cookie);

    const { status } = response;
    const location = status >= 300 && status < 400 && response.headers.get('location');
    if (location) {
      const next = new URL(location, url).href;
      // A POST answered with 302 goes on as a GET without its body, while 307 and 308 repeat both
      // method and body.
      return status < 307 ? this.send(next, { ...init, method: 'GET' }) : this.send(next, init, body);
    }
    return { response, url, text: await response.text() };
  }

  fetchModule(): NativeModule {
    const { clock, answerDelay } = this.hardware;
    const send = async (...request: Parameters<Network['send']>) => {
      const answer = await clock.waitFor(this.send(...request));
      // Waits on the phone's clock, after the whole chain of redirects, so the delay counts once
      // per request and not per hop.
      if (answerDelay) await new Promise<void>((arrive) => clock.later(arrive, answerDelay));
      return answer;
    };

    class NativeRequest extends SharedObject {
      constructor(private readonly response: NativeResponse) {
        super();
      }

      async start(url: string, init: NativeRequestInit, body?: Uint8Array | null) {
        // If sending fails, this rejects and the response stays without an answer.
        this.response.answer = await send(url, init, body ? Buffer.from(body) : undefined);
      }

      cancel() {}
    }
    return { NativeRequest, NativeResponse };
  }

  cookieModule(): NativeModule {
    return {
      getCookieHeader: async (url: string) => this.jar.header(url),
      getAllAsArray: async () => {
        if (this.hardware.os === 'android') throw new Error('not_supported');
        return this.jar.all();
      },
      setFromResponse: async (url: string, cookie: string) => this.jar.store(url, cookie),
      clearAllStores: async () => this.jar.clear(),
    };
  }
}
