/*
 * Draws the app once its tabs are laid out and the brand fonts have loaded or failed. Both waits
 * begin when this module loads, not when Root renders, and end in one promise on which Root
 * suspends. After that it sets up the platform host, the notice for failed pages and the
 * navigation, which gets the session id as its owner.
 */
import { use } from 'react';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { fontText } from '@/foundation/theme/fonts';
import { loadBrandFonts } from '@/foundation/theme/loadBrandFonts';
import { palette } from '@/foundation/theme/palette';
import { useSessionId } from '@/framework/session/session';
import { Navigation } from '@/platform/navigation/Navigation';
import { NavigationRoot } from '@/platform/navigation/NavigationRoot';
import type { NavigationAppearance } from '@/platform/navigation/views/types';
import { PlatformHost } from '@/platform/PlatformHost';
import { PageFailureContext } from '@/platform/webView/PageFailure';
import { LoadFailure } from './LoadFailure';
import { registerDynatraceTabPressEvent } from './routes/registerDynatraceTabPressEvent';

const appearance: NavigationAppearance = {
  fontFamily: fontText,
  textColor: palette.textPrimary,
  backgroundColor: palette.systemBackgroundPrimary,
  separatorColor: palette.dividerPrimary,
  badgeTextColor: palette.textButtonLabelPrimary,
};

/**
 * Only the first layout change counts: the listener removes itself, so the tab press event is
 * registered once.
 */
const tabsAreUp = new Promise<void>((resolve) => {
  const stopListening = Navigation.addListener('layoutChanged', () => {
    stopListening();
    // It changes the tabs' screens, so it comes before they are drawn.
    registerDynatraceTabPressEvent();
    resolve();
  });
});

/** Text that a phone has drawn before its font came keeps the system's. Without the fonts the app still runs. */
const isReady = Promise.all([tabsAreUp, loadBrandFonts().catch(logError)]);

/**
 * Handed down through PageFailureContext, so that a failed page shows the app's own notice with a
 * way to retry.
 */
const PageFailure = ({ retry }: { retry: () => void }) => (
  <PageNotice message={string(keys.errors.common)} onRetry={retry} />
);

export function Root() {
  // The promise has to be the one made outside the component: one made while rendering would be
  // new at each attempt and suspend again.
  use(isReady);
  const session = useSessionId();

  return (
    <PlatformHost>
      <PageFailureContext value={PageFailure}>
        <NavigationRoot appearance={appearance} LoadFailure={LoadFailure} owner={session} />
      </PageFailureContext>
    </PlatformHost>
  );
}
