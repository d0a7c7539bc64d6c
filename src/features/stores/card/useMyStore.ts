import { saveAsMyStoreAnalyticsEvent } from '@/analytics/events/stores';
import { toAccount } from '@/foundation/destinations/account';
import { useRunning } from '@/foundation/hooks/useRunning';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { announce } from '@/platform/accessibility/announce';
import { editAccount } from '@/state/account/profile';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId, getIsLoggedIn } from '@/state/selectors/account';
import { savedStoreSelector } from '@/state/selectors/bopis';

/** Whether a store is the member's own, and the press that makes it theirs. */
export function useMyStore(storeId: string) {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  // Until the saved store has loaded, the rest of the app still shows an earlier one, and a press loads it.
  const isMyStore = useAppSelector((state) => savedStoreSelector(state)?.id === storeId);
  const [isSaving, run] = useRunning();

  function onMakeStorePress() {
    const customerId = getCustomerId(getState());
    saveAsMyStoreAnalyticsEvent(storeId, customerId);
    if (!getIsLoggedIn(getState())) return navigator.open(...toAccount());

    return run(async () => {
      const store = getSavedStore(dispatch, storeId);
      await editAccount(dispatch, customerId ?? '', { c_mystore: storeId });
      await store;
      announce(string(keys.stores.myStore));
    });
  }

  return { isMyStore, isSaving, onMakeStorePress };
}
