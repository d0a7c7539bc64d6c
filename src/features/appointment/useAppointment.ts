/*
 * Builds the address of the storefront's appointment page and opens it on a press, reporting the
 * press first if a store is known.
 */
import { appointmentEngagedAnalyticsEvent } from '@/analytics/events/stores';
import { toStorefrontPage } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { lockViewportScript } from '@/foundation/storefront/pageScripts';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppStore } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';

const BAABaseUrl = '/on/demandware.store/Sites-VevozaDurodu_US-Site/en_US/Stores-Appointment';

const BAAInjectedJavascript = lockViewportScript;

/**
 * Store 1002 gives a path ending in ?StoreID=1002. Without a store the page opens with no
 * parameter.
 */
const getBAABaseUrl = (storeId?: string) =>
  storeId ? `${BAABaseUrl}?StoreID=${encodeURIComponent(storeId)}` : BAABaseUrl;

export const toAppointment = (storeId?: string) =>
  toStorefrontPage(getBAABaseUrl(storeId), {
    title: string(keys.pdp.moreInfo.appointment).toUpperCase(),
    injectedJavaScript: BAAInjectedJavascript,
  });

/** Opens the storefront's appointment page for a store: the one given, else the member's saved one. */
export function useAppointment(givenStoreId?: string) {
  const navigator = useNavigator();
  const store = useAppStore();

  const onAppointmentPress = () => {
    // Read at the press, not during render, so a store saved since then counts and account changes
    // redraw nothing.
    const account = getAccount(store.getState());
    const storeId = givenStoreId || account?.c_mystore;
    // A guest can be reported too, if the caller gave a store.
    if (storeId) appointmentEngagedAnalyticsEvent(storeId, account?.customerId ?? '');
    void navigator.open(...toAppointment(storeId));
  };

  return { onAppointmentPress };
}
