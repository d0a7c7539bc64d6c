import { linking } from '@/platform/linking/linking';
import type { WebViewProps } from './types';

type Rules = Pick<WebViewProps, 'originWhitelist' | 'onShouldStartLoadWithRequest'>;

/**
 * Whether an address loads in the view. One of another scheme goes to the system, without asking first: a phone
 * admits to knowing only the schemes that the app lists, and a bank's own app has one that nobody can list.
 */
export function mayLoad(url: string, { originWhitelist, onShouldStartLoadWithRequest }: Rules): boolean {
  if (!/^(https?|about):/i.test(url) && !originWhitelist?.includes('*')) {
    linking.openURL(url).catch(() => undefined);
    return false;
  }
  return onShouldStartLoadWithRequest?.({ url }) ?? true;
}
