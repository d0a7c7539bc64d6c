/*
 * Carries out the action of a pressed block by its type: a storefront link, a web page, a phone
 * call or an email. The press passes through the debounce first, is then announced as a viewLink
 * event, and only after that reaches the code that opens something.
 */
import { DeviceEventEmitter } from 'react-native';
import type { EngagementAction } from '@/commerce/records/engagement';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toWebView } from '@/foundation/destinations/web';
import { logError } from '@/foundation/errors/logError';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { phoneLink } from '@/foundation/links/phoneLink';
import { getUrlsParams } from '@/foundation/utils/url';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { alert } from '@/platform/alert/alert';
import { linking } from '@/platform/linking/linking';
import { useAppStore } from '@/state/hooks';
import { openDeepLink } from './openDeepLink';

/** Only the last of the presses within this time counts. */
export const ACTION_DELAY_MS = 300;

function mailLink({ value, subject, body }: EngagementAction): string {
  // An empty subject or body is left out, and an empty query adds no question mark to the address.
  const query = getUrlsParams({ ...(subject && { subject }), ...(body && { body }) });
  return `mailto:${value}${query && `?${query}`}`;
}

/**
 * Catches the failure itself and shows it to the user, so callers get no rejection from a refused
 * link.
 */
const openOutside = (url: string, complaint: string) =>
  linking.openURL(url).catch((error) => alert(`${complaint}: ${error}`));

/** The one handler of all blocks' actions. It stays the same function. */
export function useActionHandler(fromOnboarding?: boolean): (action: EngagementAction) => void {
  const navigator = useNavigator();
  const store = useAppStore();
  const routePath = useRoutePath();
  const { toDesigner } = useOpenCYOInWebView();

  return useDebouncedOpening((action: EngagementAction) => {
    const { type, value, name, id, position } = action;
    // An action lacking either part ends here, before the event, so listeners don't hear of it.
    if (!type || !value) return;
    // Sent ahead of the switch, so a type without a case is still announced although it opens
    // nothing.
    DeviceEventEmitter.emit('viewLink', { title: name, id, type, value, position });

    switch (type) {
      case 'deep-link':
        // openDeepLink is asynchronous, so its failures have to be caught on the promise and are
        // logged rather than shown.
        return openDeepLink(value, {
          navigator,
          getState: store.getState,
          routePath,
          fromOnboarding,
          toDesigner,
        }).catch(logError);
      case 'blog-url':
        return navigator.push(...toWebView({ uri: value }));
      case 'phone':
        return openOutside(phoneLink(value), 'An error occurred');
      case 'email':
        return openOutside(mailLink(action), `An error occurred when trying to send email to ${value}`);
    }
  }, ACTION_DELAY_MS);
}
