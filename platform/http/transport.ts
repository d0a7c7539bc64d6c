/*
 * Sends requests through fetch; without useCookies, cookies are neither sent nor stored.
 */
import { readAnswer } from './readAnswer';
import type { Transport } from './types';

export const transport: Transport = async (url, { useCookies, ...request }) =>
  readAnswer(await fetch(url, { ...request, credentials: useCookies ? 'include' : 'omit' }));
