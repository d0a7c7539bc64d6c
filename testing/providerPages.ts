import type { AuthResult } from '@/platform/inAppBrowser/types';
import { sandbox } from './sandbox';

/** Presses a button of PayPal's or Klarna's page at the sandbox, and gives the address to which that leads. */
export async function answerProviderPage(
  url: string,
  choice: 'accept' | 'cancel' = 'accept',
): Promise<string> {
  const { pathname, search } = new URL(url);
  const answer = await sandbox().request(pathname + search, { method: 'POST', body: `choice=${choice}` });
  const { pathname: path, search: query } = new URL(answer.headers.get('location') ?? '');
  return sandbox().origin + path + query;
}

/** How the backend turns down an address that came from a wallet. */
export const addressRefusal = {
  status: 400,
  body: { fault: { type: 'HookStatusException', arguments: { statusCode: 'Invalid Shipping Address' } } },
};

/** Plays the user who chooses their account on Google's or Apple's page, in the system's sign-in sheet. */
export async function acceptSignIn(url: string): Promise<AuthResult> {
  const pathOf = (address: string) => address.slice(new URL(address).origin.length);
  const start = await sandbox().request(pathOf(url));
  const page = pathOf(start.headers.get('location') ?? '');
  const answer = await sandbox().request(page, { method: 'POST', body: 'choice=accept' });
  return { type: 'success', url: answer.headers.get('location') ?? '' };
}
