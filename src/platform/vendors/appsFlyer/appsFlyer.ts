/*
 * Answers for AppsFlyer without its SDK. The link domain and the template id are kept from the
 * calls that set them, and `generateInviteLink` builds its link from what they are at that moment,
 * so both must be set before it.
 */
import { noop } from 'es-toolkit/function/noop';
import qs from 'qs';
import { onVendorEvent, recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import type { AppsFlyerSdk } from './types';

let linkDomain = 'onelink.example';
let inviteTemplateId = '';

/** The SDK answers through callbacks, in a later turn. */
function answer<Result>(
  method: string,
  usual: Result,
  onSuccess: (result: Result) => void,
  onFailure: (error: unknown) => void,
) {
  // A throw from `vendorAnswer` inside the promise becomes a rejection and reaches `onFailure`. As
  // both callbacks go to one `then`, an error thrown by `onSuccess` does not call `onFailure` as
  // well.
  new Promise<Result>((resolve) => resolve(vendorAnswer('appsFlyer', method, usual))).then(
    onSuccess,
    onFailure,
  );
}

export const appsFlyer = recordingSdk<AppsFlyerSdk>('appsFlyer', {
  isAvailable: true,
  initSdk: (_config, onSuccess, onFailure) => answer('initSdk', undefined, onSuccess, onFailure),
  logEvent: (_name, _values, onSuccess, onFailure) => answer('logEvent', undefined, onSuccess, onFailure),
  setCustomerUserId: noop,
  setAdditionalData: noop,
  setPartnerData: noop,
  updateServerUninstallToken: noop,
  // Only the first domain counts, and an empty list keeps the one in use.
  setOneLinkCustomDomains([domain = linkDomain], onSuccess, onFailure) {
    linkDomain = domain;
    answer('setOneLinkCustomDomains', undefined, onSuccess, onFailure);
  },
  setAppInviteOneLinkID(templateId) {
    inviteTemplateId = templateId;
  },
  generateInviteLink({ userParams }, onSuccess, onFailure) {
    const link = `https://${linkDomain}/${inviteTemplateId}?${qs.stringify(userParams)}`;
    answer('generateInviteLink', link, onSuccess, onFailure);
  },
  onDeepLink: (listener) => onVendorEvent('appsFlyer', 'deepLink', listener),
});
