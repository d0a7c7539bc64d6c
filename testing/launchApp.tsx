import { act, renderAsync, screen } from '@testing-library/react-native';
import { appConfig } from '@/app/appConfig';
import { Root } from '@/app/Root';
import { navDefault } from '@/foundation/navigation/navDefault';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { registerToast } from '@/foundation/toast/registerToast';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import { QVAppBeta } from '@/framework/app/QVAppBeta';
import type { AppConfig } from '@/framework/app/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { endMemberSession } from '@/state/account/memberSession';
import './clearQueries';
import { fakeDevice } from './device';

let running: QVAppBeta | undefined;
/** End what the running app listens to, as it does for the life of its process. */
let endListening: (() => void)[] = [];

/** Draws the app with its real router and navigator, without the launch sequence. Onboarding is done unless `firstRun`. */
export async function launchApp({
  firstRun,
  ...overrides
}: Partial<AppConfig> & { firstRun?: boolean } = {}) {
  if (!firstRun) fakeDevice.storage.set(AsyncStorageKeys.FTUE, 'true');
  running?.listenForUrls(doNothing);
  for (const end of endListening) end();
  act(endMemberSession);
  Navigation.setDefaultOptions(navDefault);
  registerToast();
  await Navigation.dismissAllOverlays();

  const addListener = jest.spyOn(Navigation, 'addListener');
  const app = await QVAppBeta.bootstrap({ ...appConfig, ...overrides });
  endListening = addListener.mock.results.map(({ value }) => value);
  addListener.mockRestore();
  running = app;
  await renderAsync(<Root />);
  await screen.findAllByRole('tab', { includeHiddenElements: firstRun });
  // The first screen's code loads after the tabs are up, and the tab navigator settles on a short timer.
  await act(() => sleep(50));
  return { app, navigator: app.router.history };
}
