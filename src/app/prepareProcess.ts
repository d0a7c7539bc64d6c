/*
 * Sets up what the whole process shares before an app object exists: data sources, crash
 * reporting, navigation defaults, top bar, toasts, feature blocks and live chat. It runs straight
 * through without awaiting anything, so slow work such as holding the splash screen goes on in the
 * background. Feature flags, brand rules and environment values decide which optional parts take
 * place.
 */
import { lazy } from 'react';
import { LogBox } from 'react-native';
import { logoutGladly, startGladly } from '@/analytics/liveChat/gladly';
import { reportIncident } from '@/analytics/monitoring/reporters';
import { DataSource } from '@/commerce/client/DataSource';
import { BazaarvoiceDataSource } from '@/commerce/reviews/BazaarvoiceDataSource';
import { forgetFormerMembers } from '@/commerce/storage/credentials';
import { registerGladlyNotificationModal } from '@/features/liveChat/registerGladlyNotificationModal';
import { STYLE_QUIZ_DRAWER_TOKEN } from '@/features/signIn/modals/styleQuizDrawer';
import { brandRules } from '@/foundation/brand/brandRules';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { navDefault } from '@/foundation/navigation/navDefault';
import { checkAndAskForIOSTracking } from '@/foundation/permissions/tracking';
import { registerToast } from '@/foundation/toast/registerToast';
import { isAndroid } from '@/foundation/utils/os';
import { registerDataSources } from '@/framework/app/registries';
import { Injector } from '@/framework/di/Injector';
import { env } from '@/framework/env/env';
import { Navigation } from '@/platform/navigation/Navigation';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { keepLastLines } from '@/platform/text/keepLastLines';
import { crashReporter } from '@/platform/vendors/crashReporter/crashReporter';
import { WebViewCrashDetector } from '@/platform/webView/WebViewCrashDetector';
import { listenForBackKey } from './launch/listenForBackKey';
import { registerFeatureBlocks } from './registerFeatureBlocks';
import { listenForTopBarButtons } from './topBar/listenForTopBarButtons';
import { registerTopBarComponents } from './topBar/registerTopBarComponents';

/**
 * A rate of 0.01 samples about one trace in a hundred.
 */
const TRACES_SAMPLE_RATE = 0.01;

/**
 * React's lazy expects a module with a default export, so the named export is wrapped as one. The
 * import starts when the drawer is first rendered.
 */
const VorerozivoroDrawer = lazy(async () => ({
  default: (await import('@/features/styleQuiz/VorerozivoroDrawer')).VorerozivoroDrawer,
}));

/**
 * A getter puts off touching the class until the property is read. Copying this object with a
 * spread would read it at once.
 */
const reviewDataSource = {
  // The class is loaded with the first reviews.
  get bazaarvoice() {
    return BazaarvoiceDataSource;
  },
};

/** Lets the sign-in forms lead into the quiz, whose code loads when one first does. */
function provideStyleQuiz(): void {
  // Without this setting nothing is provided under the token, so code that asks for the drawer has
  // to cope with its absence.
  if (env.app.vorerozivoro)
    Injector.provide({ provide: STYLE_QUIZ_DRAWER_TOKEN, useValue: VorerozivoroDrawer });
}

/** All that must be in place, once, before the app object is made. */
export function prepareProcess(): void {
  keepLastLines();
  forgetFormerMembers();
  // Not awaited, and a failure is only logged. The hold lasts until onLaunchApp hides the splash
  // screen.
  splashScreen.hold().catch(logError);
  // With reviews switched off an empty set is registered, so no review source can be found by
  // name.
  registerDataSources({
    commerceDataSource: { salesforce: DataSource },
    reviewDataSource: featureEnabled(Features.REVIEWS) ? reviewDataSource : {},
  });

  WebViewCrashDetector.subscribe(({ parameters }) => reportIncident('WebView crash', { source: parameters }));
  if (__DEV__) LogBox.ignoreAllLogs();
  if (env.app.sentryDSN) crashReporter.init({ dsn: env.app.sentryDSN, tracesSampleRate: TRACES_SAMPLE_RATE });
  if (brandRules.asksForTrackingAtLaunch) checkAndAskForIOSTracking();

  // Defaults are set before the top bar components and feature blocks are registered, so that
  // screens shown later start from them.
  Navigation.setDefaultOptions(navDefault);
  registerTopBarComponents();
  listenForTopBarButtons();
  // The listener for the back key is installed on Android alone.
  if (isAndroid) listenForBackKey();
  registerToast();
  registerFeatureBlocks();
  provideStyleQuiz();

  startGladly();
  // Follows the start of the chat, so each launch begins with the chat signed out.
  logoutGladly();
  registerGladlyNotificationModal();
}
