import qs from 'qs';
import { recordFailure } from '@/platform/failures/recordFailure';
import { linking } from '@/platform/linking/linking';
import type { WebViewProps } from './types';

const PAGE_ADDRESS = /^(https?|about|data|blob):/i;

/**
 * On Android pages name another app's address in a form that only browsers read, with a page for phones without that app:
 * `intent://path#Intent;scheme=app;S.browser_fallback_url=https%3A…;end`.
 */
export async function openOutside(url: string): Promise<void> {
  const [, path, details = ''] = /^intent:(.*)#Intent;(.*)end$/i.exec(url) ?? [];
  const { scheme, 'S.browser_fallback_url': page } = qs.parse(details, { delimiter: ';' });
  if (!scheme) return linking.openURL(url);

  const opening = linking.openURL(`${scheme}:${path}`);
  await (/^https?:/.test(String(page)) ? opening.catch(() => linking.openURL(String(page))) : opening);
}

/**
 * Whether an address loads in the view. One of another scheme goes to the system, without asking first: a phone
 * admits to knowing only the schemes that the app lists, and a bank's own app has one that nobody can list.
 */
export function mayLoad(url: string, isWanted: WebViewProps['onShouldStartLoadWithRequest']): boolean {
  if (isWanted?.({ url }) === false) return false;
  if (PAGE_ADDRESS.test(url)) return true;
  openOutside(url).catch(recordFailure);
  return false;
}
