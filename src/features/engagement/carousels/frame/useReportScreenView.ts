/*
 * Ties a screen view report to the route and customer of the latest render, so that callers name
 * just the page and section.
 */
import { reportScreenView } from '@/analytics/screens/reportScreenView';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

/** Reports a view of something within the current screen. */
export function useReportScreenView(): (page: string, section: string) => void {
  const routePath = useRoutePath();
  const customerId = useAppSelector(getCustomerId);
  // A new function on each render, so it is no stable effect dependency.
  return (page, section) => reportScreenView({ routePath, page, section }, customerId);
}
