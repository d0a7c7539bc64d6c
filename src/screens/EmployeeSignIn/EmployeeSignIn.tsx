/*
 * Screen for employee sign-in: the route's data is spread as props onto the form, which sits in a
 * wrapper without scrolling or right-hand header actions. Around the form, hooks report the
 * screen's appearance and handle leaving once the shopper is signed in, so the form is given no
 * completion callback here.
 */
import { useEffect } from 'react';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { EmployeeSignInComponent } from '@/features/signIn/employee/EmployeeSignInComponent';
import { useLeaveOnceSignedIn } from '@/features/signIn/flow/useLeaveOnceSignedIn';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';

export function EmployeeSignIn({ componentId }: ScreenProps) {
  const data = useRouteData<EmployeeSignInRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'employee-sign-in', 'account');
  useLeaveOnceSignedIn();

  useEffect(() => {
    // Merging the options changes the bottom tabs alone. Both settings go together: visible hides
    // the bar, and drawBehind lets the page use the space it would otherwise keep.
    Navigation.mergeOptions(componentId, { bottomTabs: { visible: false, drawBehind: true } });
  }, [componentId]);

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.employee)}
      scroll={false}
      headerComponentProps={{ hideRightActions: true }}
    >
      <EmployeeSignInComponent {...data} />
    </ScreenWrapper>
  );
}
