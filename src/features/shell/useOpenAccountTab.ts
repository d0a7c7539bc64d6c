/*
 * Gives a function that opens the account area after leaving the wanted tab in the store, with the
 * orders asked for beforehand when they are the target.
 */
import { toAccount } from '@/foundation/destinations/account';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { askForOrdersAhead } from '@/state/account/orders';
import { setRedirectAccountTabAction } from '@/state/global/setters';
import { useAppStore } from '@/state/hooks';
import { getCustomerNumber } from '@/state/selectors/account';

/** Opens the account area, for a member on one of its tabs. A guest's has none. */
export function useOpenAccountTab(): (tab: AccountTabId) => void {
  const navigator = useNavigator();
  const { dispatch, getState } = useAppStore();

  return (tab) => {
    // Read at the call, not at render, so a sign-in or sign-out in between is taken into account.
    const customerNumber = getCustomerNumber(getState());
    if (tab === AccountTabId.Orders && customerNumber) askForOrdersAhead(customerNumber);
    // Set before the navigation, so the tab is already in the store when the account area opens.
    if (customerNumber) setRedirectAccountTabAction(dispatch, tab);
    void navigator.open(...toAccount());
  };
}
