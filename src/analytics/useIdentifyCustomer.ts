import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { Braze } from '@/platform/vendors/braze/braze';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { getCustomerNumber } from '@/state/selectors/account';

/** For the app's first screen: tells the vendors which member is on the phone. */
export function useIdentifyCustomer(): void {
  const customerNumber = useSelector(getCustomerNumber);
  useEffect(() => {
    if (!customerNumber) return;
    Braze.changeUser(customerNumber);
    Dynatrace.identifyUser(customerNumber);
  }, [customerNumber]);
}
