import { APP_LOCALE } from '@/foundation/i18n/locale';
import { env } from '@/framework/env/env';
import type { Features } from './types';

/** A feature is on when the environment lists it for the app's locale. The answer never changes while the app runs. */
export const featureEnabled = (feature: Features): boolean =>
  env.app.features[feature]?.locale.includes(APP_LOCALE) ?? false;
