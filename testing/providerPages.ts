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
