/*
 * Keeps the active tab and changes it through one path, showTab, for presses and for requests left
 * in the store. Each change sets the state, tells the caller and reports a screen view, in that
 * order. A request is consumed in a layout effect and then cleared, and while it is pending the
 * hook gives no active tab. Appearing on screen again also reports the current tab.
 */
import { useLayoutEffect, useState } from 'react';
import { reportScreenView } from '@/analytics/screens/reportScreenView';
import { filterByFeature } from '@/foundation/features/filterByFeature';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { AccountOrdersReturns } from '@/screens/Account/tabs/AccountOrdersReturns';
import { AccountOverview } from '@/screens/Account/tabs/AccountOverview';
import { AccountSettings } from '@/screens/Account/tabs/AccountSettings';
import { AccountWishlist } from '@/screens/Account/tabs/AccountWishlist';
import type { AccountTab } from '@/screens/Account/tabs/types';
import { setRedirectAccountTabAction } from '@/state/global/setters';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId, getOrders } from '@/state/selectors/account';
import { getRedirectAccountTab } from '@/state/selectors/global';

const { Overview, Wishlist, Orders, Settings } = AccountTabId;

/**
 * The wishlist entry is tied to a feature, so no caller may count on that tab being there.
 */
const generateAccountTabs = () =>
  filterByFeature<AccountTab, 'id'>(
    [
      { id: Overview, title: string(keys.account.overview), component: AccountOverview },
      { id: Wishlist, title: string(keys.account.wishlist), component: AccountWishlist },
      { id: Orders, title: string(keys.account.ordersReturns), component: AccountOrdersReturns },
      { id: Settings, title: string(keys.account.settings), component: AccountSettings },
    ],
    Features.WISHLIST,
    'id',
    Wishlist,
  );

/** The tabs and the active one, which a press or another screen's request changes. Reports each view of a tab. */
export function useAccountTabs(
  componentId: string,
  onChange: (previous: AccountTabId, next: AccountTabId, animated: boolean) => void,
) {
  const { dispatch, getState } = useAppStore();
  const routePath = useRoutePath();
  const requestedTabId = useAppSelector(getRedirectAccountTab);
  // The function itself is passed, so the list is built on the first render only. Titles and
  // features stay as they were then until the page is mounted again.
  const [accountTabs] = useState(generateAccountTabs);
  const [activeTabId, setActiveTabId] = useState<AccountTabId>(Overview);

  function invokeTabViewAnalyticsEvent(id: AccountTabId) {
    // Overview counts as an orders page once there are orders: with two of them it reports
    // "account:orders", and with none it reports its own id. The store is read at this moment, so
    // the answer fits the orders loaded by now.
    const showsOrders = id === Orders || (id === Overview && getOrders(getState()).length > 0);
    const page = `account:${showsOrders ? 'orders' : id}`;
    reportScreenView({ routePath, page, section: 'account' }, getCustomerId(getState()));
  }
  useComponentDidAppear(componentId, () => invokeTabViewAnalyticsEvent(activeTabId));

  const hasTab = (id: AccountTabId) => accountTabs.some((tab) => tab.id === id);

  function showTab(id: AccountTabId, animated: boolean) {
    // A tab that is not in the list is ignored altogether: no change, no scroll and no report.
    if (!hasTab(id)) return;
    setActiveTabId(id);
    // `activeTabId` still holds the old tab here, because setting the state does not alter the
    // value this render has captured. Pressing the active tab gives two equal ids, and its view is
    // reported again.
    onChange(activeTabId, id, animated);
    invokeTabViewAnalyticsEvent(id);
  }

  // Lets the effect see the current active tab without running again each time that tab changes.
  const showRequestedTab = useEffectEvent((id: AccountTabId) => showTab(id, false));
  // A layout effect, so that the state it sets is rendered before the screen is painted.
  useLayoutEffect(() => {
    if (!requestedTabId) return;
    showRequestedTab(requestedTabId);
    // Cleared even if the tab does not exist. Without this, asking for the same tab again later
    // would not change the value and the effect would not run.
    setRedirectAccountTabAction(dispatch, undefined);
  }, [requestedTabId, dispatch]);

  // The requested tab shows in the same frame, so the one before it is not drawn for nothing.
  const isChanging = requestedTabId !== undefined && requestedTabId !== activeTabId && hasTab(requestedTabId);
  // With Overview active and Orders requested, the first render gives undefined. The effect then
  // sets Orders and clears the request, and the next render gives Orders.
  return {
    accountTabs,
    activeTabId: isChanging ? undefined : activeTabId,
    onChangeAccountTab: (id: AccountTabId) => showTab(id, true),
  };
}
