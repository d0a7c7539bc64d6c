import type { Hardware } from './types';

/** Accepts what a provider asks on its page, to which `uri` may only lead, and gives the address that follows. */
export async function acceptOnPage({ shop }: Hardware, uri: string): Promise<string> {
  const opened = await shop.request(uri);
  const page = new URL(opened.headers.get('location') ?? uri, uri).href;
  const answer = await shop.request(page, { method: 'POST', body: 'choice=accept' });
  return new URL(answer.headers.get('location') ?? '', page).href;
}
