import { neverRejecting, neverThrowing } from '@/analytics/neverFailing';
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

/** The SDK holds only the additional data that it was given last. */
const handOverIds = neverRejecting(async (brazeCustomerId?: string) => {
  appsFlyer.setAdditionalData({ brazeCustomerId });
  const id = await ACPIdentity.getExperienceCloudId();
  appsFlyer.setPartnerData('aep_int', { puid: id });
  appsFlyer.setAdditionalData({ brazeCustomerId, marketingCloudID: id });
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
  const { appsflyer } = env.app;
  if (!appsflyer || !featureEnabled(Features.APPS_FLYER)) return;

  void handOverIds(customerNumber);
  appsFlyer.setOneLinkCustomDomains([...appsflyer.associatedDomains], doNothing, recordFailure);
  void sendUninstallToken();
  appsFlyer.initSdk(appsflyer.config, doNothing, recordFailure);
});

/** Without ids, what follows is reported of nobody. */
export const setAppsFlyerUserID = neverThrowing((customerId?: string, customerNumber?: string) => {
  if (!featureEnabled(Features.APPS_FLYER)) return;
  appsFlyer.setCustomerUserId(customerId ?? '');
  void handOverIds(customerNumber);
});
