import { escapeRegExp } from 'es-toolkit/string/escapeRegExp';
import { env } from '@/framework/env/env';
import type { RouteData } from './types';

export interface Location {
  pathname: string;
  search: string;
  hash: string;
  /** The route data of the screen at this location. */
  state?: RouteData;
  key?: string;
}

export type LocationDescriptor = string | Partial<Location>;

export function parseLocation(text: string): Location {
  const [, pathname = '', search = '', hash = ''] = /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(text) ?? [];
  return { pathname, search, hash };
}

export function stringifyLocation(location: LocationDescriptor): string {
  if (typeof location === 'string') return location;
  const { pathname = '', search = '', hash = '' } = location;
  return `${pathname}${search}${hash}`;
}

/** Turns a link of the app's scheme or of one of its domains into a location inside the app. */
export function normalizeLocationDescriptor(descriptor: LocationDescriptor): Location {
  const location = typeof descriptor === 'string' ? parseLocation(descriptor) : descriptor;
  const { associatedDomains = [], urlScheme } = env.app;

  let pathname = location.pathname ?? '';
  for (const domain of associatedDomains) {
    pathname = pathname.replace(new RegExp(`^(https?://)?${escapeRegExp(domain)}(?=/|$)`), '');
  }
  const scheme = `${urlScheme}://`;
  if (pathname.startsWith(scheme)) pathname = `/${pathname.slice(scheme.length).replace(/^\//, '')}`;

  return { search: '', hash: '', ...location, pathname: pathname || '/' };
}

/** The app path of a URL. Query and fragment stay as they are: they may carry a web address. */
export function getPath(url: string): string {
  const { pathname, search, hash } = parseLocation(url);
  const [scheme = '', ...pieces] = pathname.split('//');
  if (pieces.length === 0) return url;

  const segments = pieces.join('/').split('/');
  const path = (scheme.includes('http') ? segments.slice(1) : segments).join('/');
  return `/${path.replace(/^\//, '')}${search}${hash}`;
}

const hostOf = (address: string) => /^https?:\/\/(?:www\.)?([^/?#]+)/i.exec(address)?.[1]?.toLowerCase();

/** Whether a URL is a page of another site than the storefront and the app's own domains, whose paths the app knows. */
export function isElsewhere(url: string): boolean {
  const { siteName, devSiteName, stagingSiteName, associatedDomains } = env.app;
  const host = hostOf(url);
  const known = [...[siteName, devSiteName, stagingSiteName].map(hostOf), ...associatedDomains];
  return host !== undefined && !known.includes(host);
}

export const withLeadingSlash = (path: string): string => (path.startsWith('/') ? path : `/${path}`);

export const createKey = (): string => Math.random().toString(36).slice(2, 10);
