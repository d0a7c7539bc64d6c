import { appState } from '@/platform/appState/appState';
import type { AppStateStatus } from '@/platform/appState/types';
import { linking } from '@/platform/linking/linking';

/** Sends the user to the system settings and resolves when they come back. Rejects if those do not open. */
export function asyncOpenSettings(open: () => unknown = linking.openSettings): Promise<'Done'> {
  return new Promise((resolve, reject) => {
    let previous: AppStateStatus | undefined;
    const unsubscribe = appState.onChange((status) => {
      // "inactive" alone is only a system prompt or the app switcher passing over the app.
      if (status === 'active' && previous === 'background') {
        unsubscribe();
        resolve('Done');
      }
      previous = status;
    });

    new Promise((opened) => opened(open())).catch((error: unknown) => {
      unsubscribe();
      reject(error);
    });
  });
}
