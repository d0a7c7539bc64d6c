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
  return `/${path}${search}${hash}`;
}

export const withLeadingSlash = (path: string): string => (path.startsWith('/') ? path : `/${path}`);

export const createKey = (): string => Math.random().toString(36).slice(2, 10);
