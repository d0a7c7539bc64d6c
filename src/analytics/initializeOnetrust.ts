/*
 * Hands the consent SDK its storage location, its language and the domain identifier of the
 * running platform, all from the environment. Without that configuration nothing starts, and a
 * rejected start is recorded, not thrown.
 */
import { env } from '@/framework/env/env';
import { os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { consent } from '@/platform/vendors/consent/consent';

/** Starts the consent SDK, without its own banner. */
export function initializeOnetrust(): void {
  if (!env.app.onetrust) return;
  const { storageLocation, domainIdentifier, languageCode } = env.app.onetrust;
  consent.startSDK(storageLocation, domainIdentifier[os], languageCode, {}, false).catch(recordFailure);
}
