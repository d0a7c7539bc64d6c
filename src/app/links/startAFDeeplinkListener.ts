import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { appLink } from '@/foundation/links/appLink';
import type { RunningApp } from '@/framework/app/types';
import { appsFlyer } from '@/platform/vendors/appsFlyer/appsFlyer';

/** Opens the links that the attribution SDK resolves. It must be listening before the SDK starts. */
export function startAFDeeplinkListener({ router }: RunningApp): void {
  if (!featureEnabled(Features.APPS_FLYER)) return;

  appsFlyer.onDeepLink(({ deepLinkStatus, data }) => {
    if (deepLinkStatus === 'NOT_FOUND' || !data?.deep_link_value) return;

    const { deep_link_value: value, deep_link_sub1: parameter, deeplinkedProductId } = data;
    const path = value.split(appLink())[1] ?? value;
    // The parameter comes as "name/value".
    const query = parameter ? `?${parameter.replace('/', '=')}` : '';
    // Data would have the link start its screen over, and close what is open there.
    const routeData = deeplinkedProductId ? { deeplinkedProductId } : undefined;
    router.open(appLink(path + query), routeData).catch(logError);
  });
}
