import { isIos } from '@/foundation/utils/os';

export const TAB_BAR_HEIGHT = isIos ? 80 : 50;
/** Where the account stands among the main brand's tabs. */
export const ACCOUNT_TAB_INDEX = 4;

// Until the shopper opens it, a captcha shows only its checkbox.
export const DEFAULT_CAPTCHA_WEBVIEW_HEIGHT = 110;
export const OPENED_CAPTCHA_WEBVIEW_HEIGHT = 520;

export const HOME_FURNITURE_OPTION_PRIMARYSIZE_ID = 'home-furniture-primarysize';
export const HOME_FURNITURE_OPTION_UPHOLSTERY_ID = 'home-furniture-upholstery';
export const HOME_FURNITURE_OPTION_HARDWARE_ID = 'home-furniture-hardware';
export const HOME_LIGHTING_OPTION_PRIMARYSIZE_ID = 'home-lighting-primarysize';
export const HOME_LIGHTING_OPTION_SHADES_ID = 'home-lighting-shades';
export const HOME_RUGS_OPTION_PRIMARYSIZE_ID = 'home-rugs-primarysize';

/** The main brand's fits. The second brand's are `ProductTamselFitVariant`. */
export const ProductFitVariant = { SLIM: 'slim', CLASSIC: 'classic', CUSTOM_SLIM: 'custom-slim' } as const;

export const styleQuizGroupKeys = ['brand', 'division', 'interests', 'style'] as const;
export const styleQuizKidsSubdivisionKeys = ['boys', 'girls', 'baby'] as const;

export const PaymentMethodIds = { creditCard: 'CREDIT_CARD' } as const;

export const countries: Readonly<Record<string, string>> = { US: 'United States' };

/** The kinds of masked text input. */
export const TEXT_VARIABLES = { expDate: 'expDate', phoneNumber: 'phoneNumber', cvv: 'cvv' } as const;

/** The second brand's icon cannot be changed. */
export const tamselAssetsAppIcons = {};
