/*
 * Assembles the app's product record from a wire document. Options, variants, image groups and
 * home flags are worked out first as one offer, because the choice of pictures, the starting
 * colour and the price all read from it. Home products then take their pictures through
 * `homeImages`, others through `getCommonPrioritizeImages`. The products of a set go through the
 * same function again, with settings that carry the set's leading view type and whether it has
 * several products.
 */
import { inventory, master } from '@/commerce/normalizers/base/products';
import { makeCurrency } from '@/commerce/normalizers/money';
import { getProductPromos } from '@/commerce/products/getProductPromos';
import { getHomeOverrideColorOptionId } from '@/commerce/products/home/getHomeOverrideColorOptionId';
import { checkIfOptionsIncludeSearchValue, findOption } from '@/commerce/products/options';
import type {
  HomeCategoryFlags,
  NormalizedProduct,
  ProductLink,
  ProductNormalizerOptions,
  ProductPrice,
  ProductVariant,
} from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import type { ProductDocument, ProductLinkDocument } from '@/commerce/wire/product';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { TAMSEL_PIP_PRIORITIZE_IMAGE_TYPE } from '@/foundation/constants/images';
import { checkHomeCategoryCode, customAttributes } from './customAttributes';
import { getProductImagesGroups } from './getProductImagesGroups';
import { getSceneOverrideType } from './getSceneOverrideType';
import { additionalOption, productOptions, productVariants } from './offer';
import { normalizeMasterPrice, normalizeVariantPrice } from './prices';
import { firstColorIn, getCommonPrioritizeImages, getHomePrioritizeImages } from './prioritizeImages';

/**
 * The parts that the picture and colour helpers need, gathered before the record itself exists.
 */
type Offer = Pick<NormalizedProduct, 'options' | 'variants' | 'imageGroups'> & HomeCategoryFlags;

function getProductLinks(links?: ProductLinkDocument[]): ProductLink[] {
  return (links ?? []).map((link) => ({
    sourceId: link.source_product_id,
    targetId: link.target_product_id,
    type: link.type,
  }));
}

function productPrice(document: ProductDocument, currency: string, variants: ProductVariant[]): ProductPrice {
  // A document that is its own master, or one that has set products, is priced over its variants.
  // Others are priced from their own amounts alone.
  if (document.master?.master_id === document.id || document.set_products) {
    return normalizeMasterPrice(document, currency, variants);
  }
  // The document's own `prices` serve as the price book here, in place of an entry from
  // `c_priceBooks`.
  return {
    ...normalizeVariantPrice(document.price, document.prices, currency),
    maxPrice: makeCurrency(document.price_max, currency),
  };
}

function priorityImageType(
  document: ProductDocument,
  settings: ProductNormalizerOptions,
): string | undefined {
  // Both brands' values are worked out before one is picked. A view type handed down by a set goes
  // before the document's own override.
  return getBrandObject({
    tamsel: TAMSEL_PIP_PRIORITIZE_IMAGE_TYPE,
    vevozadurodu:
      settings.externalImageSceneOverrideType ||
      getSceneOverrideType(
        document.c_Scene7Override,
        document.c_scene7OverrideJSON,
        settings.productIndexCategoryId,
        document.c_CategoryCode,
      ),
  });
}

function startingColor(document: ProductDocument, offer: Offer, settings: ProductNormalizerOptions) {
  // A variant starts in its own colour. If it has none, the undefined result lets
  // `getCommonPrioritizeImages` take the colour from the pictures.
  if (document.type?.variant) return document.variation_values?.[OptionIDs.colorname];

  // The only product of a set starts in the colour of the picture that the set leads with.
  const { externalImageSceneOverrideType: setViewType, isMultiFitProduct } = settings;
  // The product must have the same override as the set, or its pictures of that type would not be
  // the reason for the set's choice of colour.
  if (setViewType && !isMultiFitProduct && setViewType === document.c_Scene7Override) {
    const pictured = firstColorIn(offer.imageGroups?.[setViewType]);
    // The pictured colour is used only if it is among the options, so a colour that can't be
    // chosen is not preselected.
    if (checkIfOptionsIncludeSearchValue(offer.options, OptionIDs.colorname, pictured)) return pictured;
  }
  // The usual start is the first colour left after filtering.
  return findOption(offer.options, OptionIDs.colorname)?.values[0]?.value;
}

function homeImages(document: ProductDocument, offer: Offer) {
  const { options, variants, imageGroups, isHomeRugs, isHomeFurniture } = offer;
  const colorOptionId = getHomeOverrideColorOptionId(options, isHomeRugs, isHomeFurniture);
  // Only a variant document asks for a certain variant; otherwise the choice is left to
  // `chooseHomeVariant`.
  const wantedVariantId = document.type?.variant ? document.id : undefined;
  // The first picture also decides a rug's preselected colour below, so colour and picture agree.
  // Other home products get no preselected colour.
  const images = getHomePrioritizeImages(colorOptionId, options, variants, wantedVariantId, imageGroups);
  return {
    images,
    preselectedColor: isHomeRugs ? images[0]?.options?.[colorOptionId]?.[0] : undefined,
    customColorOptionId: colorOptionId,
  };
}

/** The app's record of a master, a variant, a simple product or a set. */
export function productNormalizer(
  document: ProductDocument,
  settings: ProductNormalizerOptions = {},
): NormalizedProduct {
  // An empty currency also falls through to the settings and then the default. The record's
  // `currencyCode` still repeats the document's value, which may be missing.
  const currency = document.currency || (settings.currency ?? defaultCurrency);
  // Worked out before the offer because the filtered colour option decides which image groups are
  // kept.
  const options = productOptions(document);
  const offer: Offer = {
    options,
    variants: productVariants(document, currency),
    imageGroups: getProductImagesGroups(
      document.image_groups,
      findOption(options, OptionIDs.colorname),
      document.c_isCYOProduct || document.c_isUnMadeProduct,
    ),
    ...checkHomeCategoryCode(document.c_CategoryCode),
  };
  // Used twice: for this document's pictures and as the override handed to its set products.
  const priorityType = priorityImageType(document, settings);
  // Without inventory data the level is 0, so the product counts as unavailable.
  const stockLevel = document.inventory?.stock_level ?? 0;

  // Later spreads replace earlier members of the same name, so the order counts: attributes and
  // prices come last. Each set product's `isMultiFitProduct` depends on the length of the whole
  // set, not on its place in it.
  return {
    id: document.id,
    title: document.name || '',
    handle: document.id,
    brand: document.brand,
    currencyCode: document.currency,
    type: document.type,
    master: master(document, currency),
    primaryCategoryId: document.primary_category_id,
    ...offer,
    ...(offer.isCustomHomePDP
      ? homeImages(document, offer)
      : getCommonPrioritizeImages(offer.imageGroups, priorityType, startingColor(document, offer, settings))),
    additionalOptions: document.options?.map(additionalOption),
    variantOptionValues: document.variation_values,
    setProducts: document.set_products?.map((member, _, members) =>
      productNormalizer(member, {
        ...settings,
        externalImageSceneOverrideType: priorityType,
        isMultiFitProduct: members.length > 1,
      }),
    ),
    links: getProductLinks(document.product_links),
    available: stockLevel !== 0,
    backorderable: Boolean(document.inventory?.backorderable),
    stockLevel,
    inventory: document.inventory && inventory(document.inventory),
    promotions: getProductPromos(document),
    promotionsDetails: document.product_promotions,

    description: (document.long_description ?? '').replace(/\s+<li/g, '<li'),
    short_description: document.short_description ?? '',
    page_description: document.page_description ?? '',
    page_title: document.page_title ?? '',
    ...customAttributes(document),
    ...productPrice(document, currency, offer.variants),
  };
}
