import { APP_LOCALE } from '@/foundation/i18n/locale';
import { env } from '@/framework/env/env';
import { appsFlyer } from '@/platform/vendors/appsFlyer/appsFlyer';
import { chat } from '@/platform/vendors/chat/chat';
import { Features } from './types';

/** Whether this build has the service that a feature cannot do without: its settings, and its SDK. */
const hasService: Partial<Record<Features, () => boolean>> = {
  [Features.LIVECHAT]: () => chat.isAvailable && Boolean(env.app.gladlyConfig),
  [Features.REVIEWS]: () => Boolean(env.app.dataSource.bazaarvoice),
  [Features.APPS_FLYER]: () => appsFlyer.isAvailable && Boolean(env.app.appsflyer),
};

/**
 * A feature is on when the environment lists it for the app's locale, and the build has its service. The answer never
 * changes while the app runs.
 */
export const featureEnabled = (feature: Features): boolean =>
  (env.app.features[feature]?.locale.includes(APP_LOCALE) ?? false) && (hasService[feature]?.() ?? true);
