/*
 * Turns the platform's products, search pages and categories into the app's records.
 * `productIndex` builds on `product`, which builds on `productVariant`, and the `reading` passed
 * down supplies the locale. Missing texts, images and stock figures are replaced by plain
 * defaults, so that most records can be shown without further checks.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { Reading } from '@/commerce/commercetools/types';
import { PLAIN_PRODUCT } from '@/commerce/products/plainProduct';
import { inOrderOf } from '@/commerce/products/variants';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex } from '@/commerce/records/listing';
import type { NormalizedProduct, ProductImage, ProductVariant } from '@/commerce/records/product';
import { image, localizedString, options, price } from './shared';

/**
 * `fallbackImages` serve a variant without images; `product` passes those of the master variant.
 * The options are computed for this variant alone, so the first value of each is the variant's
 * own, and an option without a value is dropped.
 */
export function productVariant(
  reading: Reading,
  variant: Platform.ProductVariant,
  fallbackImages: Platform.Image[] = [],
): ProductVariant & { images: ProductImage[] } {
  return {
    id: String(variant.id),
    optionValues: options(reading, [variant]).flatMap(({ name, values: [first] }) =>
      first ? [{ name, value: first.value }] : [],
    ),
    images: (variant.images?.length ? variant.images : fallbackImages).map(image),
    priceType: 'basic',
    price: price(variant.price),
    available: variant.availability?.isOnStock,
  };
}

/**
 * The master variant supplies the product's price, images and stock. It counts towards the options
 * but is not among `variants`, so a caller that wants it there has to add it.
 */
export function product(reading: Reading, projection: Platform.ProductProjection): NormalizedProduct {
  const { locale } = reading;
  const { masterVariant, variants } = projection;
  // Without availability data the product counts as out of stock, whereas `productVariant` leaves
  // `available` undefined.
  const { isOnStock = false, availableQuantity } = masterVariant.availability ?? {};
  // Computed over all variants together, so that each variant's values can then be put in the
  // order of the product's options.
  const offered = options(reading, [masterVariant, ...variants]);
  return {
    ...PLAIN_PRODUCT,
    id: projection.id,
    title: localizedString(locale, projection.name) ?? '',
    handle: localizedString(locale, projection.slug) ?? '',
    description:
      localizedString(locale, projection.description) ??
      localizedString(locale, projection.metaDescription) ??
      '',
    images: masterVariant.images?.map(image) ?? [],
    price: price(masterVariant.price),
    available: isOnStock,
    stockLevel: availableQuantity ?? 0,
    inventory: { orderable: isOnStock, stock: availableQuantity },
    options: offered,
    variants: variants
      .map((variant) => productVariant(reading, variant, masterVariant.images))
      .map((variant) => ({ ...variant, optionValues: inOrderOf(offered, variant.optionValues) })),
  };
}

/** The platform's answer has no sort options and no refinements to offer. */
export function productIndex(
  reading: Reading,
  { results, total, offset, limit }: Platform.ProductProjectionPagedSearchResponse,
  { keyword }: { keyword?: string },
): ProductIndex {
  // With offset 40, limit 20, 20 results and a total of 65, this is page 3, with a page before it
  // and, as 60 < 65, one after it. Pages count from 1 here, but from 0 in a query. Without a total
  // there is no next page.
  return {
    products: results.map((projection) => product(reading, projection)),
    total,
    keyword,
    page: Math.floor(offset / limit) + 1,
    limit,
    hasPrevPage: offset > 0,
    hasNextPage: offset + results.length < (total ?? 0),
  };
}

/**
 * Without a record this describes the root, under a fixed id and title. Children are converted by
 * the same function but without children of their own, so the tree is one level deep.
 */
export function category(
  locale: string,
  record?: Platform.Category,
  children?: Platform.CategoryPagedQueryResponse,
): NormalizedCategory & { image?: ProductImage; dataSourceType: string } {
  // The first source of the first asset serves as the image; a category without assets has none.
  const source = record?.assets?.[0]?.sources[0];
  return {
    id: record?.id ?? 'root',
    title: localizedString(locale, record?.name) ?? 'Top Categories',
    handle: localizedString(locale, record?.slug) ?? '',
    image: source && { uri: source.uri, height: source.dimensions?.h, width: source.dimensions?.w },
    pageTitle: localizedString(locale, record?.metaTitle),
    pageDescription: localizedString(locale, record?.metaDescription),
    dataSourceType: 'commercetools',
    parentId: record?.parent?.id,
    categories: children?.results.map((child) => category(locale, child)) ?? [],
    enableGridBreak: false,
    hidden: false,
  };
}
