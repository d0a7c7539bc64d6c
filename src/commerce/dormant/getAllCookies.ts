import { asHeader } from '@/commerce/client/cookies';
import { cookieStore } from '@/platform/http/cookieStore';

/** The cookies of every host, those of the web view among them. Send them to no server. */
export async function getAllCookies(): Promise<string> {
  return asHeader(await cookieStore.getAll(true));
}
