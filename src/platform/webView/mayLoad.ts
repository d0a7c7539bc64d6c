import { recordFailure } from '@/platform/failures/recordFailure';
import { linking } from '@/platform/linking/linking';
import type { WebViewProps } from './types';

const PAGE_ADDRESS = /^(https?|about|data|blob):/i;

/**
 * Whether an address loads in the view. One of another scheme goes to the system, without asking first: a phone
 * admits to knowing only the schemes that the app lists, and a bank's own app has one that nobody can list.
 */
export function mayLoad(url: string, isWanted: WebViewProps['onShouldStartLoadWithRequest']): boolean {
  if (isWanted?.({ url }) === false) return false;
  if (PAGE_ADDRESS.test(url)) return true;
  linking.openURL(url).catch(recordFailure);
  return false;
}
