import { type ComponentType, Fragment, type PropsWithChildren, useEffect, useState } from 'react';
import { ModalProvider } from '@/framework/modals/ModalProvider';
import { ActivatedRouteProvider } from '@/framework/navigator/ActivatedRouteProvider';
import type { Navigator, RouteScreenProps } from '@/framework/navigator/types';
import { NavigatorProvider } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { preloadWhenIdle } from './preloadWhenIdle';
import { resolveTitle } from './resolveRoute';
import type { ActivatedRoute, RouteAnalytics, ScreenComponent } from './types';

export interface ScreenSurroundings {
  analytics?: RouteAnalytics;
  /** The app-wide providers, put around every screen and modal. */
  screenWrap?: ComponentType<PropsWithChildren>;
  /** Put directly around every screen, for the developers' version note. */
  versionOverlay?: ComponentType<PropsWithChildren>;
}

interface ScreenRoute {
  path?: string;
  /** The route's latest activation, for a screen that is shown by name and not by the navigator. */
  getLatest: () => ActivatedRoute;
}

/** Most screens open sooner, and then nothing that reads the loading flag is drawn anew. */
const PATIENCE_MS = 600;

/** Every living screen hears of every navigation, so that must redraw only those who read it. */
function RouteProvider({
  navigator,
  ...props
}: PropsWithChildren<{ route: ActivatedRoute; navigator: Navigator }>) {
  const [loading, setLoading] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopListening = navigator.observeLoading((isLoading) => {
      clearTimeout(timer);
      if (isLoading) timer = setTimeout(() => setLoading(true), PATIENCE_MS);
      else setLoading(false);
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [navigator]);
  return <ActivatedRouteProvider {...props} loading={loading} />;
}

async function trackView(
  analytics: RouteAnalytics | undefined,
  route: ActivatedRoute,
  path = '',
): Promise<void> {
  if (!analytics || route.disableTracking) return;
  try {
    await analytics.screenview((await resolveTitle(route)) ?? path, { url: path });
  } catch (error) {
    // A lost report must not disturb the screen.
    recordFailure(error);
  }
}

/** The component that is registered for a route: its screen inside all that a screen may ask for. */
export function makeRouteScreen(
  Screen: ScreenComponent,
  { path, getLatest }: ScreenRoute,
  navigator: Navigator,
  {
    analytics,
    screenWrap: ScreenWrap = Fragment,
    versionOverlay: VersionOverlay = Fragment,
  }: ScreenSurroundings,
) {
  return function WrappedComponent(props: RouteScreenProps) {
    const [latest] = useState(getLatest);
    const { componentId, activatedRoute = latest } = props;
    useEffect(() => {
      void trackView(analytics, activatedRoute, path);
    }, [activatedRoute]);
    useEffect(() => preloadWhenIdle(latest), [latest]);

    // One element for the screen's life: a new route redraws only those who read it.
    const [screen] = useState(() => (
      <VersionOverlay>
        <Screen componentId={componentId} />
      </VersionOverlay>
    ));

    return (
      <ScreenWrap>
        <NavigatorProvider value={navigator}>
          <RouteProvider route={activatedRoute} navigator={navigator}>
            <ModalProvider screenWrap={ScreenWrap}>{screen}</ModalProvider>
          </RouteProvider>
        </NavigatorProvider>
      </ScreenWrap>
    );
  };
}
