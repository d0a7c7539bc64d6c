import { PixelRatio } from 'react-native';
import { isAndroid } from '@/foundation/utils/os';
import type { QVAppBeta } from '@/framework/app/QVAppBeta';
import { appState } from '@/platform/appState/appState';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { fetchDiscoverAction } from '@/state/discover/fetchDiscover';

/** What is to be caught up on when the app next comes back. */
export const appStateActions = { changeIcon: false };

const readFontScale = () => PixelRatio.getFontScale().toFixed(2);

/**
 * Android may take the app's views down over a change of icon or of text size, so the tabs are put up anew. That closes
 * every modal, and so waits for a return on which none must be finished: this one can be the return from the bank's app.
 */
export function startAppStateListener(app: QVAppBeta): void {
  if (!isAndroid) return;
  let status = appState.current();
  let fontScale = readFontScale();

  appState.onChange((next) => {
    const hasReturned = status === 'background' && next === 'active';
    status = next;
    if (!hasReturned || Navigation.mustBeFinished()) return;
    if (!appStateActions.changeIcon && readFontScale() === fontScale) return;

    fontScale = readFontScale();
    appStateActions.changeIcon = false;
    const { root } = app.router.history;
    if (root) Navigation.setRoot(root).catch(recordFailure);
    if (app.store) void fetchDiscoverAction(app.store.dispatch);
  });
}
