import { generalScreenViewEvent } from '@/analytics/events/screenViews';
import { previousRoute } from '@/foundation/navigation/previousRoute';

interface ScreenIdentity {
  /** Without a path nothing is sent, and the next screen reports an empty previous page. */
  routePath: string | undefined;
  page: string;
  section: string;
}

/** Reports that a screen is shown, and makes it the previous page of the next report. */
export function reportScreenView(
  { routePath = '', page, section }: ScreenIdentity,
  customerId?: string,
): void {
  void generalScreenViewEvent(page, section, routePath, previousRoute.value, customerId);
  previousRoute.value = routePath;
}
