import { i18n, translationKeys } from '@/foundation/i18n/i18n';

/** The app's own translation object, so that an app text replaces the kit's default everywhere. */
export const tr = i18n;
export const trKeys = translationKeys;
