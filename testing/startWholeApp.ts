import { act } from '@testing-library/react-native';
import { finishStartUp } from '@/app/launch/finishStartUp';
import { shareTestStore } from './createTestStore';
import { launchApp } from './launchApp';

/**
 * Starts the app as a phone does, launch sequence included. It resolves once the account is known;
 * the bag may still be on its way. The launch's listeners stay for the rest of the test file.
 */
export async function startWholeApp(options?: Parameters<typeof launchApp>[0]) {
  const { app, navigator } = await launchApp(options);
  if (!app.store) throw new Error('The app has no store.');
  shareTestStore(app.store);
  await act(() => finishStartUp(app));
  return { navigator, store: app.store };
}
