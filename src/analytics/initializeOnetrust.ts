import { logError } from '@/foundation/errors/logError';
import { env } from '@/framework/env/env';
import { os } from '@/platform/device/device';
import { consent } from '@/platform/vendors/consent/consent';

/** Starts the consent SDK, without its own banner. */
export function initializeOnetrust(): void {
  if (!env.app.onetrust) return;
  const { storageLocation, domainIdentifier, languageCode } = env.app.onetrust;
  consent.startSDK(storageLocation, domainIdentifier[os], languageCode, {}, false).catch(logError);
}
