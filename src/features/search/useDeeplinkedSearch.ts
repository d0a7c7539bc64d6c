import { useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { FLAG_RAISED, linkFlags } from '@/foundation/links/linkFlags';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getQueuedStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { useModals } from '@/framework/modals/useModals';
import { Navigation } from '@/platform/navigation/Navigation';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { showSearch } from './showSearch';

const { DeeplinkedSearch } = AsyncStorageKeys;

/** For a brand's first tab: opens the search for a link that came before the tab was drawn, and for each later one. */
export function useDeeplinkedSearch(onSearchClosed?: () => void): void {
  const modals = useModals();

  const checkDeeplinkedSearch = useEffectEvent(async () => {
    if ((await getQueuedStorageValue(DeeplinkedSearch)) !== FLAG_RAISED) return;
    await setStorageValue(DeeplinkedSearch, '');
    // Over a payment, nobody would see how that ends.
    if (Navigation.mustBeFinished()) return;
    await showSearch(modals).catch(logError);
    onSearchClosed?.();
  });

  useEffect(() => {
    // In turn, so that two checks cannot both find the one flag.
    let checking = checkDeeplinkedSearch().catch(logError);
    return linkFlags.subscribe((flag) => {
      if (flag === DeeplinkedSearch) checking = checking.then(() => checkDeeplinkedSearch()).catch(logError);
    });
  }, []);
}
