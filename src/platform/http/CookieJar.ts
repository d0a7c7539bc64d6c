/*
 * Decides which cookies to keep from an answer and which to send with a request. The jar holds no
 * list of its own: it reads the shelf anew each time, passes over what has expired and writes the
 * whole list back after a change.
 */
import { parseSetCookie } from 'set-cookie-parser';
import type { Cookie } from './types';

export interface StoredCookie extends Cookie {
  domain: string;
  includesSubdomains: boolean;
  path: string;
  expiresAt?: number;
}

interface Shelf {
  read(): StoredCookie[];
  write(cookies: StoredCookie[]): void;
}

/**
 * The dot keeps "myshop.test" from passing as a subdomain of "shop.test".
 */
const isWithin = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/**
 * The slash does the same for paths: "/account" covers "/account/orders", not "/accounts".
 */
const isUnder = (path: string, base: string) =>
  path === base || path.startsWith(base.endsWith('/') ? base : `${base}/`);

/** Stands in for a phone's cookie store. "Secure" is ignored, as the sandbox speaks plain HTTP. */
export class CookieJar {
  constructor(private readonly shelf: Shelf) {}

  all(): StoredCookie[] {
    // A cookie without an expiry date stays until it is replaced or cleared.
    return this.shelf.read().filter(({ expiresAt = Infinity }) => expiresAt > Date.now());
  }

  matching(url: string): StoredCookie[] {
    const { hostname, pathname } = new URL(url);
    return this.all().filter(
      ({ domain, includesSubdomains, path }) =>
        (includesSubdomains ? isWithin(hostname, domain) : hostname === domain) && isUnder(pathname, path),
    );
  }

  header(url: string): string {
    return this.matching(url)
      .map(({ name, value }) => `${name}=${value}`)
      .join('; ');
  }

  store(url: string, setCookie: string): void {
    const { hostname, pathname } = new URL(url);
    // Values are kept as they came, so that "%3D" goes back as "%3D".
    const [parsed] = parseSetCookie([setCookie], { decodeValues: false });
    if (!parsed?.name) return;

    const domain = parsed.domain?.replace(/^\./, '').toLowerCase() || hostname;
    // A host may set cookies for itself or a domain above it, and those for any other are dropped.
    if (!isWithin(hostname, domain)) return;

    // Without a Path, "/account/orders" gives "/account", and "/login" gives "/". Max-Age takes
    // precedence over Expires.
    const cookie: StoredCookie = {
      name: parsed.name,
      value: parsed.value,
      domain,
      includesSubdomains: Boolean(parsed.domain),
      path: parsed.path || pathname.slice(0, pathname.lastIndexOf('/')) || '/',
      expiresAt: parsed.maxAge === undefined ? parsed.expires?.getTime() : Date.now() + parsed.maxAge * 1000,
    };
    // Name, domain and path together identify a cookie. Starting from all() also clears expired
    // ones off the shelf.
    const others = this.all().filter(
      ({ name, domain, path }) => name !== cookie.name || domain !== cookie.domain || path !== cookie.path,
    );
    this.shelf.write([...others, cookie]);
  }

  clear(): void {
    this.shelf.write([]);
  }
}
