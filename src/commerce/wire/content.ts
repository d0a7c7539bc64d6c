import type { CustomAttributes } from './common';

export interface ContentAssetDocument extends CustomAttributes {
  id: string;
  name?: string;
  description?: string;
  page_description?: string;
  page_keywords?: string;
  page_title?: string;
  c_body?: string;
  c_jsonBody?: string;
}

/** The order totals, as decimal texts, between which Klarna may be used. */
export interface KlarnaThreshold {
  payNowMin?: string;
  payNowMax?: string;
}

/** The merged JSON bodies of the site-preference assets. People edit these by hand. */
export interface SitePreferences {
  'privacy-act-data'?: unknown;
  'pdp-banner'?: string;
  giftCardBanner?: string | null;
  giftcards?: {
    customPGC?: string;
    giftCardAmounts?: { traditional?: (number | string)[]; virtual?: (number | string)[] };
    tradGCImgMob?: string;
    virtualGCImgMob?: string;
  };
  applePayEnabled?: boolean;
  giftcardEnabled?: boolean;
  payPalEnabled?: boolean;
  payPalExpressEnabled?: boolean;
  klarna?: {
    klarnaEnabled?: boolean;
    klarnaExpressEnabled?: boolean;
    klarnaThreshold?: KlarnaThreshold[];
    klarnaNotAllowedStates?: string[];
  };
  HomeCSPhoneNumber?: string;
  searchRedirects?: Record<string, string>;
  maxStockLevel?: unknown;
  useDynamicSizeChart?: boolean;
  mulesoftEnabled?: unknown;
  enableGoogleLogin?: unknown;
  enableAppleLogin?: unknown;
}
