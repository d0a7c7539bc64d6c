/*
 * Gathers into one object what the framework is given to run this app: version and remote address
 * from the environment, routes, reducers, the component put around each screen, storage options,
 * the first link and the handler of errors.
 */
import { options as sInfoOptions } from '@/commerce/storage/credentials';
import { logError } from '@/foundation/errors/logError';
import type { AppConfig } from '@/framework/app/types';
import { VersionOverlay } from '@/framework/devMenu/VersionOverlay';
import { env } from '@/framework/env/env';
import { reducers } from '@/state/reducers';
import { getInitialURL } from './links/getInitialURL';
import { routes } from './routes/routes';
import { ScreenProvider } from './ScreenProvider';

export const appConfig: AppConfig = {
  version: env.app.version,
  remote: { baseURL: env.app.engagement.baseURL, headers: { 'Content-Type': 'application/json' } },
  router: { routes, versionOverlay: VersionOverlay },
  state: { reducers },
  provider: ScreenProvider,
  sInfoOptions,
  getInitialURL,
  onError: logError,
};
