import { neverRejecting, neverThrowing } from '@/analytics/neverFailing';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { doNothing } from '@/foundation/utils/noop';
import { env } from '@/framework/env/env';
import { os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { secureStorage } from '@/platform/secureStorage/secureStorage';
import { ACPIdentity } from '@/platform/vendors/adobe/adobe';
import { appsFlyer } from '@/platform/vendors/appsFlyer/appsFlyer';
import { FirebaseMessagingModule } from '@/platform/vendors/firebaseMessaging/firebaseMessaging';

/** The native push set-up of iOS stores its token outside the app's own keychain service. */
const APN_TOKEN_OPTIONS = { sharedPreferencesName: 'Vevozadurodu-Prefs', keychainService: '' };

const handOverAdobeId = neverRejecting(async () => {
  const id = await ACPIdentity.getExperienceCloudId();
  appsFlyer.setPartnerData('aep_int', { puid: id });
  appsFlyer.setAdditionalData({ marketingCloudID: id });
});

/** The SDK notices an uninstall by a silent push message that no longer arrives. */
const sendUninstallToken = neverRejecting(async () => {
  const reading =
    os === 'android'
      ? FirebaseMessagingModule.getToken()
      : secureStorage.getItem('APNToken', APN_TOKEN_OPTIONS);
  appsFlyer.updateServerUninstallToken((await reading.catch(recordFailure)) ?? '');
});

/** Starts the SDK. Its deep-link listener must be in place before. */
export const initAppsFlyer = neverThrowing((customerNumber?: string) => {
  if (!featureEnabled(Features.APPS_FLYER)) return;

  const { associatedDomains, config } = env.app.appsflyer;
  handOverAdobeId();
  appsFlyer.setAdditionalData({ brazeCustomerId: customerNumber });
  appsFlyer.setOneLinkCustomDomains([...associatedDomains], doNothing, logError);
  sendUninstallToken();
  appsFlyer.initSdk(config, doNothing, logError);
});

export const setAppsFlyerUserID = neverThrowing((customerId: string | undefined) => {
  if (customerId && featureEnabled(Features.APPS_FLYER)) appsFlyer.setCustomerUserId(customerId);
});
