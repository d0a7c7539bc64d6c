/*
 * Reads the platform's cookie store by host and writes what it finds as "name=value" pairs joined
 * by semicolons, for requests that must carry a web session.
 */
import { cookieStore } from '@/platform/http/cookieStore';
import type { Cookie } from '@/platform/http/types';

export const asHeader = (cookies: readonly Cookie[]) =>
  cookies.map(({ name, value }) => `${name}=${value}`).join(';');

/**
 * The address is cut to its host name, so port, path and query are dropped and https is assumed.
 */
const cookiesOfHost = (url: string, useWebKit?: boolean) =>
  cookieStore.get(`https://${new URL(url).hostname}`, useWebKit);

/** The cookies of the address's host, as the value of a Cookie header. */
export async function getCookies(url: string, useWebKit?: boolean): Promise<string> {
  return asHeader(await cookiesOfHost(url, useWebKit));
}

export async function getDwsidCookie(url: string, useWebKit?: boolean): Promise<string | undefined> {
  const session = (await cookiesOfHost(url, useWebKit)).find(({ name }) => name === 'dwsid');
  return session && asHeader([session]);
}

export function clearCookies(): Promise<void> {
  return cookieStore.clearAll();
}

export function hasStorefrontSession(cookies: string): boolean {
  // Looks through the whole header text, so a cookie whose name merely begins this way counts.
  return cookies.includes('dwanonymous_');
}
