import { splitCookiesString } from 'set-cookie-parser';
import type { HttpAnswer } from './types';

export async function readAnswer(response: Response): Promise<HttpAnswer> {
  const headers: Record<string, string> = {};
  const setCookies: string[] = [];
  response.headers.forEach((value: string, name: string) => {
    // Phones join several Set-Cookie headers with commas, which also occur inside their dates.
    if (name.toLowerCase() === 'set-cookie') setCookies.push(...splitCookiesString(value));
    else headers[name.toLowerCase()] = value;
  });
  const { url, status, statusText } = response;
  return { url, status, statusText, headers, setCookies, body: await response.text() };
}
