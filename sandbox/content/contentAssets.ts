/*
 * Maps each asset id to a function that makes its attributes for the origin of a request, so that
 * pictures and redirects can point back to the same server. Preferences and trending terms are
 * JSON text inside an attribute, so a reader has to parse them separately from the document around
 * them. The shipping and returns texts are HTML.
 */
import { findProduct } from '@/sandbox/catalogue/catalogue';
import { productImageUrl } from '@/sandbox/images/imageUrl';

/**
 * Gives undefined for an unknown product, and JSON.stringify then leaves the picture's key out of
 * the preferences.
 */
function giftCardPicture(origin: string, productId: string) {
  const card = findProduct(productId);
  return card && productImageUrl(origin, card);
}

/** As people type them: with a dollar sign here, a comma there, and a number without its quotes. */
const sitePreferences = (origin: string) => ({
  mulesoftEnabled: true,
  enableGoogleLogin: true,
  enableAppleLogin: true,
  maxStockLevel: 10,
  useDynamicSizeChart: false,
  HomeCSPhoneNumber: 18005550199,
  'privacy-act-data': 'To see, correct or delete what we hold about you, write to privacy@example.com.',
  giftCardBanner: `${origin}/images/banners/gift-boxing`,
  searchRedirects: { 'gift card': `${origin}/product/31162` },
  giftcards: {
    customPGC: '000000001010',
    giftCardAmounts: {
      traditional: ['$50', 75, 100, '150', 200, 300, 500, '1,000'],
      virtual: '50,100,250,500,1,000',
    },
    tradGCImgMob: giftCardPicture(origin, '31162'),
    virtualGCImgMob: giftCardPicture(origin, 'qm-virtual-gift-card'),
  },
});

/**
 * Does not depend on the origin, so one constant serves every request. The Klarna limits are text
 * with a dollar sign or a comma, which has to go before they can be compared as numbers.
 */
const PAYMENT_PREFERENCES = {
  applePayEnabled: true,
  giftcardEnabled: true,
  payPalEnabled: true,
  payPalExpressEnabled: true,
  klarna: {
    klarnaEnabled: true,
    klarnaExpressEnabled: true,
    klarnaThreshold: [{ payNowMin: '$35', payNowMax: '1,000.00' }],
    klarnaNotAllowedStates: ['HI', 'NM'],
  },
};

const TRENDING_TERMS = ['Cashmere', 'Polo Shirts', 'Linen', 'Trench Coat', 'Loafers'];
/**
 * Wraps each term in an object, as in {"text":"Cashmere"}. Two asset ids share this function, so
 * their lists cannot drift apart.
 */
const trending = () => ({ c_jsonBody: JSON.stringify(TRENDING_TERMS.map((text) => ({ text }))) });

/** Each asset's custom attributes, by its id. */
export const contentAssets = new Map<string, (origin: string) => Record<string, string>>([
  ['mobileSitePrefContentAsset', (origin) => ({ c_body: JSON.stringify(sitePreferences(origin)) })],
  ['mobilePaymentSitePrefContentAsset', () => ({ c_body: JSON.stringify(PAYMENT_PREFERENCES) })],
  ['searchflyout-trending-searches', trending],
  ['bloomreach-searchflyout-trending-searches', trending],
  [
    'pdp-shipping-returns-app',
    () => ({
      c_body:
        '<p>Standard shipping is free on orders of $150 or more and takes three to five business days.</p><p>Returns are free within 30 days, by mail or in any of our stores. Personalized items cannot be returned.</p>',
    }),
  ],
  [
    'pdp-shipping-returns-home',
    () => ({
      c_body:
        '<h4>Delivery</h4><p>Lighting and rugs ship free. Furniture is made to order, and we call to arrange its delivery.</p><h4>Returns</h4><p>Made-to-order pieces cannot be returned. <a href="/support">Learn more</a></p>',
    }),
  ],
]);
