import type { EngagementAction } from '@/commerce/records/engagement';
import { toAppLink } from '@/features/engagement/actions/toAppLink';
import { ACTION_DELAY_MS } from '@/features/engagement/actions/useActionHandler';
import { toWebView } from '@/foundation/destinations/web';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { useNavigator } from '@/framework/navigator/useNavigator';

/** The magazine's links open on top of it, so that going back returns to the reader's place. */
export function useMagazineAction() {
  const navigator = useNavigator();

  return useDebouncedOpening(({ type, value }: EngagementAction) => {
    if (!value) return;
    if (type === 'deep-link') void navigator.push(toAppLink(value));
    if (type === 'web-view') void navigator.push(...toWebView({ uri: value }));
  }, ACTION_DELAY_MS);
}
