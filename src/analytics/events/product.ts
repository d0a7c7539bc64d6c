/*
 * Builds the analytics data for the product detail page: one screen view and a series of click and
 * engagement actions. The screen view goes through sendScreenView, while an action pairs a hit
 * name with a builder function and hands both to actionEvent or commonActionEvent. A product can
 * travel in two forms, as flat fields from productFields and as an entry in the '&&products'
 * string from productEntry, and an event may carry both, one or neither. The '&&events' value
 * names the counters to raise, so it has to stay matched to its action.
 */
import type { ProductVariables } from '@/analytics/dispatcher/AnalyticsTypes';
import { normalizeProductAnalyticsProperties } from '@/analytics/hits/analyticsProducts';
import { getProductAnalyticsEvars } from '@/analytics/hits/eVars';
import {
  getPriceTypeCode,
  getProductDivision,
  getProductPageGender,
  getProductStockMessage,
} from '@/analytics/hits/productFacts';
import { customAdobeSerializeProduct, serializeProductId } from '@/analytics/hits/productsString';
import { neverRejecting } from '@/analytics/neverFailing';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import { getPipProductPromo } from '@/commerce/products/pipProduct';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import type { Currency } from '@/foundation/money/types';
import { actionEvent, commonActionEvent } from './defineEvent';
import { sendScreenView } from './screenViews';

/**
 * Called without quantity or useMasterId, so the identifier is the product's own id and the
 * quantity is 1. The result is spread flat into the hit, which puts category, identifier, name,
 * price and quantity at its top level.
 */
export const productFields = (product: NormalizedProduct) => normalizeProductAnalyticsProperties(product);

/**
 * Reports the same id, price and quantity as productFields, so the two forms agree within one hit.
 * Without eVars the entry ends at the price, as in ';100;1;50'.
 */
const productEntry = (product: NormalizedProduct, eVars?: ProductVariables) =>
  customAdobeSerializeProduct({ ...productFields(product), eVars });

/**
 * Prices of 50 and 80 give '50 - 80'. A missing end is dropped together with the separator, so 50
 * alone gives '50' and no price at all gives an empty string. A price whose value is 0 still
 * counts, because the test is on the object and not on its value.
 */
const priceRange = (from: Currency | undefined, to: Currency | undefined) =>
  [from, to].flatMap((price) => (price ? price.value.toString() : [])).join(' - ');

/**
 * The optional arguments are positional strings, so the compiler won't notice two of them swapped.
 * Fields spread behind a condition are absent from the hit when their source is empty, whereas
 * those written with ?? '' are sent as empty text. A maximum original price is reported only if
 * originalPrice exists too.
 */
export const pdpScreenViewEvent = neverRejecting(
  async (
    product: NormalizedProduct,
    pageHierarchy?: string,
    previousPageName?: string,
    userId?: string,
    findingMethod?: string,
    webCategory?: string,
    crossSellType?: string,
  ) => {
    // Used for the screen name and productid. The products entry below asks for the master id as
    // well, through its third argument, so a variant's own id shows up only in productsku and in
    // eVar149.
    const masterId = getMasterIdForPdp(product);
    // The await keeps a failed send inside the promise that neverRejecting wraps. With webCategory
    // 'women' and findingMethod 'search', producthierarchy and productwebcategory are both
    // 'women'; without the category, producthierarchy is left out and productwebcategory falls
    // back to 'search'.
    await sendScreenView(
      { screenName: `pdp:${masterId}`, pageType: 'pdp', pageHierarchy, previousPageName, userId },
      {
        pagegender: getProductPageGender(product),
        productid: masterId,
        productbrand: product.brand,
        productname: product.title,
        productprice: priceRange(product.price, product.maxPrice),
        ...(product.originalPrice && {
          productoriginalprice: priceRange(product.originalPrice, product.originalPriceMax),
        }),
        ...(webCategory && { producthierarchy: webCategory }),
        ...(findingMethod && { findingmethod: findingMethod }),
        productcategory: product.primaryCategoryId || product.c_CategoryCode,
        productdivision: getProductDivision(product),
        productfindingmethod: findingMethod,
        productpricetype: getPriceTypeCode(product),
        productpromocallout: getPipProductPromo(product) ?? '',
        productstockmessage: getProductStockMessage(product),
        productfit: product.c_fit ?? '',
        productgroup: '',
        productwebcategory: webCategory || findingMethod,
        iscyo: product.isCYOProduct ? '1' : '0',
        productcyoshellid: product.c_cyoShellID ?? '',
        ...(product.type?.variant && { productsku: product.id }),
        productcolor: product.c_colorname ?? '',
        productsize: product.c_primarysize ?? '',
        '&&products': customAdobeSerializeProduct({
          ...normalizeProductAnalyticsProperties(product, 1, true),
          eVars: getProductAnalyticsEvars(product, webCategory, findingMethod, crossSellType),
        }),
        '&&events': 'event101,prodView',
      },
    );
  },
);

export const notifyMeClickAnalyticsEvent = actionEvent(
  'Notify Me',
  (product: NormalizedProduct, variant: ProductVariant, colorOptionId?: string) => {
    // A partial match: the option's name need only contain the size id. The first hit wins, and no
    // hit is reported as an empty eVar70.
    const size = variant.optionValues?.find(({ name }) => name.includes(OptionIDs.primarysize));
    // An exact match, unlike the size. An empty colorOptionId falls back to the standard color id,
    // just as a missing one does.
    const color = variant.optionValues?.find(({ name }) => name === (colorOptionId || OptionIDs.colorname));
    return {
      ...productFields(product),
      variantId: variant.id ?? '',
      '&&products': productEntry(product, { eVar70: size?.value ?? '', eVar71: color?.value ?? '' }),
      '&&events': 'event91',
    };
  },
);

/**
 * The eVars come ready-made from the caller and are written into the entry, not into the flat
 * fields.
 */
export const colorSwatchClickAnalyticsEvent = actionEvent(
  'Color swatch click',
  (product: NormalizedProduct, eVars: ProductVariables) => ({
    ...productFields(product),
    '&&products': productEntry(product, eVars),
    '&&events': 'event30',
  }),
);

/**
 * Has the same shape as the color swatch event; the hit name and event number tell them apart.
 */
export const sizeClickAnalyticsEvent = actionEvent(
  'Size swatch click',
  (product: NormalizedProduct, eVars: ProductVariables) => ({
    ...productFields(product),
    '&&products': productEntry(product, eVars),
    '&&events': 'event107',
  }),
);

/**
 * Carries no '&&products' entry, so the product is identified by the flat fields alone.
 */
export const fitSelectionAnalyticsEvent = actionEvent(
  'Fit selection',
  (product: NormalizedProduct, tamselFitId: string) => ({
    ...productFields(product),
    tamselFitId,
    '&&events': 'event152',
  }),
);

/**
 * The entry is written without eVars; the image is named by the separate imageUrl field.
 */
export const imageCarouselEngagementAnalyticsEvent = actionEvent(
  'Image Carousel Engagement',
  (product: NormalizedProduct, imageUrl: string) => ({
    ...productFields(product),
    imageUrl,
    '&&products': productEntry(product),
    '&&events': 'event17',
  }),
);

/**
 * Takes the same arguments as the carousel event but sends no products entry.
 */
export const pdpImageZoomAnalyticsEvent = actionEvent(
  'PDP image zoom',
  (product: NormalizedProduct, imageUrl: string) => ({
    ...productFields(product),
    imageUrl,
    '&&events': 'event33',
  }),
);

/**
 * The reverse of the zoom event: the product appears in the entry and not as flat fields.
 */
export const pdpAlsoAvailableInAnalyticsEvent = actionEvent(
  'Also available in',
  (product: NormalizedProduct) => ({
    actionName: 'pdpAlsoAvailable',
    '&&products': productEntry(product),
    '&&events': 'event125',
  }),
);

/**
 * Here the section title comes before the product, while the neighbouring events take the product
 * first.
 */
export const pdpDetailsTabsOpenAnalyticsEvent = actionEvent(
  'Any Details/shipping & return opened',
  (sectionTitle: string, product: NormalizedProduct) => ({
    actionName: 'pdpTabOpen',
    tabname: sectionTitle,
    '&&products': productEntry(product),
    '&&events': 'event35',
  }),
);

export const pdpReviewsEngagementAnalyticsEvent = actionEvent(
  'Reviews engagement',
  (product: NormalizedProduct) => ({
    actionName: 'pdpReviewClick',
    ...productFields(product),
    '&&products': productEntry(product),
    '&&events': 'event82',
  }),
);

export const pdpVideoClickAnalyticsEvent = actionEvent('Video engagement', (product: NormalizedProduct) => ({
  actionName: 'pdpVideoClick',
  '&&products': productEntry(product),
  '&&events': 'event150',
}));

/**
 * There is no product record at this point, just a SKU, so the entry is made from the id alone.
 */
export const pdpViewInARAnalyticsEvent = commonActionEvent('View in AR Click', (lensSku: string) => ({
  actionName: 'pdp:viewInAR',
  '&&products': serializeProductId(lensSku),
  '&&events': 'event260',
}));

/**
 * Sets identifier and name by hand instead of using productFields, which keeps category, price and
 * quantity out of the hit.
 */
export const personalizationEngagedAnalyticsEvent = actionEvent(
  'Personalization engaged',
  (product: NormalizedProduct, variantIds: string[]) => ({
    identifier: product.id,
    name: product.title,
    variantsId: variantIds,
    '&&events': 'event211',
  }),
);

export const sizeChartAnalyticsEvent = actionEvent(
  'Size chart',
  (product: NormalizedProduct, sizeChartCid: string) => ({
    ...productFields(product),
    sizeChartCid,
    '&&events': 'event83',
  }),
);

export const findInStoreEngagementPDPAnalyticsEvent = actionEvent(
  'Find in store Engagement (PDP)',
  (product: NormalizedProduct) => ({
    ...productFields(product),
    '&&products': productEntry(product),
    '&&events': 'event37',
  }),
);

export const pdpBopisSelectedAnalyticsEvent = actionEvent(
  'PDP BOPIS selected',
  (product: NormalizedProduct, productVariantId: string, storeId: string) => ({
    ...productFields(product),
    productVariantId,
    storeId,
    '&&events': 'event32',
  }),
);

/**
 * Shares its hit name with the zip code event below, so actionName, eventName and the event number
 * have to differ.
 */
export const clickSameDayDeliveryAnalyticsEvent = commonActionEvent('Same Day Delivery', () => ({
  actionName: 'SameDayDeliveryClick',
  eventName: 'Same Day Delivery click',
  '&&events': 'event243',
}));

export const submitZipCodeSDDAnalyticsEvent = commonActionEvent('Same Day Delivery', () => ({
  actionName: 'SameDayDeliverySubmitZipCode',
  eventName: 'Same Day Delivery submit zip code',
  '&&events': 'event244',
}));
