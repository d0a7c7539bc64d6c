interface GiftCardOffer {
  amounts?: number[];
  image?: string;
}

export interface GiftCardSettings {
  /** The product id of the physical card of custom value. */
  customPGC?: string;
  traditional: GiftCardOffer;
  virtual: GiftCardOffer;
}

/** The order totals, as decimal texts, between which Klarna may be used. One that could not be read is "NaN": no total keeps to it. */
export interface KlarnaThreshold {
  payNowMin?: string;
  payNowMax?: string;
}

export interface KlarnaSettings {
  threshold: KlarnaThreshold[];
  notAllowedStates: string[];
}

/** Which ways to pay are switched on. */
export interface PaymentSettings {
  applePay?: boolean;
  giftCard?: boolean;
  payPal?: boolean;
  payPalExpress?: boolean;
  klarna: boolean;
  klarnaExpress: boolean;
  klarnaSettings: KlarnaSettings;
}

/** The switches and small settings that the site keeps for the app. */
export interface ProductContent extends PaymentSettings {
  accountPrivacyPolicy?: string;
  giftCardBanner?: string;
  /** Absent while the site's settings could not be read. */
  giftCards?: GiftCardSettings;
  pdpBanner?: string;
  homeCSPhoneNumber?: string;
  /** Search term to app link; empty for a target that the app cannot open. */
  searchRedirects: Record<string, string>;
  maxStockLevel?: number;
  useDynamicSizeChart: boolean;
  /** Why some could not be read. They are as they were last time or, when they never could be, at their defaults. */
  failure?: Error;
}

export interface AmountPickerItem {
  id: string;
  value: string;
  label: string;
}

export interface ContentResource {
  id: string;
  name: string;
  description: string;
  pageDescription: string;
  pageKeywords: string;
  pageTitle: string;
  /** The custom attributes, without their `c_` prefix. */
  customProperties: Record<string, unknown>;
}

export interface ProductPromotion {
  id: string;
  name: string;
  calloutMessage: string;
  details: string;
  image: string;
  startDate?: Date;
  endDate?: Date;
  /** The custom attributes, without their `c_` prefix. */
  customProperties: Record<string, unknown>;
}

export interface PromotionSummary {
  id: string;
  name: string;
  employeePromo?: boolean;
  loyaltyOfferTerms?: string;
}
