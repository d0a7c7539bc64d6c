/*
 * Ties a screen's appearances to reportScreenView, with the customer id from the store. Use it
 * once per screen: each report also sets the previous page, so a second one would name the screen
 * as its own predecessor.
 */
import { useSelector } from 'react-redux';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { reportScreenView } from './reportScreenView';

/** Reports a screen view each time the screen comes into view. */
export function useCommonNavigationDidAppearListener(
  componentId: string | undefined,
  routePath: string | undefined,
  page: string,
  section: string,
): void {
  const customerId = useSelector(getCustomerId);
  useComponentDidAppear(componentId, () => reportScreenView({ routePath, page, section }, customerId));
}
