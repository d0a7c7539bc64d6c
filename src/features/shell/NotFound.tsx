/*
 * Shows a fixed notice for a route that leads nowhere and passes the route's path on to the screen
 * listener. The path falls back to an empty string when there is none. The wrapper's loader is
 * skipped, as the notice has nothing to wait for.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function NotFound({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath() ?? '', 'not-found', 'not-found');

  return (
    <ScreenWrapper componentId={componentId} skipLoader scroll={false}>
      <PageNotice heading="404 Not Found" message="Sorry, we couldn't find the page you were looking for." />
    </ScreenWrapper>
  );
}
