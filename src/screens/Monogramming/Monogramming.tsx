/*
 * Hosts the monogramming form as a screen: it reports the page view, closes when the session ends
 * and reads the form's input from the route data. That data is passed on whole as the form's
 * props. Without a product in it, the screen shows NotFound instead.
 */
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { NotFound } from '@/features/shell/NotFound';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { MonogrammingRouteData } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useOnSessionEnd } from '@/framework/session/useOnSessionEnd';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { MonogrammingComponent } from './MonogrammingComponent';

/** A link can name the route, but only a product page can say what is to be monogrammed. */
const isFromProductPage = (data: Partial<MonogrammingRouteData>): data is MonogrammingRouteData =>
  data.productData !== undefined;

export function Monogramming({ componentId }: ScreenProps) {
  const data = useRouteData<MonogrammingRouteData>();
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'monogramming', 'pdp');
  useOnSessionEnd(useCloseScreen());

  // This check has to stay below the hooks, which must run in the same order on each render
  // whichever branch is returned.
  if (!isFromProductPage(data)) return <NotFound componentId={componentId} />;
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.monogramming)}
      scroll={false}
      headerComponentProps={{ showBottomBorder: true }}
    >
      <MonogrammingComponent {...data} />
    </ScreenWrapper>
  );
}
