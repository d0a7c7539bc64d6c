import { en } from './en/en';
import { frameworkStrings } from './framework/frameworkStrings';
import { I18nHelper } from './I18nHelper';
import { joinTables } from './joinTables';
import { APP_LOCALE } from './locale';
import type { TranslationKey, TranslationParams } from './types';

export const i18n = new I18nHelper();

/** Keys of the component kit's default texts. */
export const translationKeys = i18n.addTranslations({ en: joinTables(() => frameworkStrings) });

/** Keys of the app's texts. Added second, so that they win over the kit's at the same path. */
export const keys = i18n.addTranslations({ en });

i18n.setLocale(APP_LOCALE);

export const string = (key: TranslationKey, params?: TranslationParams): string => i18n.string(key, params);
