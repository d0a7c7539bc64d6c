import { appInstancePromise } from '@/framework/app/appInstance';
import type { AppState } from '@/state/types';

/** The state once the app has started; nothing when its start failed. */
export async function readAppState(): Promise<AppState | undefined> {
  const app = await appInstancePromise;
  return app?.store?.getState();
}
