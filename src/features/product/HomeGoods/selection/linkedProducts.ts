/*
 * Joins several products into one offer and adds material facts to its upholstery options.
 * `mergeOffers` folds images and options together and lists the variants of all products, with
 * their option values put in the order of the first product's options. `withMaterials` comes
 * later, as it needs the variants' documents. Both build new objects and leave the option objects
 * they were given as they were.
 */
import { compact } from 'es-toolkit/array/compact';
import { mergeProductImagesGroup } from '@/commerce/products/home/homeImages';
import { mergeProductOptions } from '@/commerce/products/home/homeOptions';
import { inOrderOf } from '@/commerce/products/variants';
import type {
  NormalizedProduct,
  ProductImageGroups,
  ProductOption,
  ProductVariant,
} from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import type { ProductDocument } from '@/commerce/wire/product';

/** Material to the number of upholstery values that come in it. */
type MaterialCounts = Record<string, number>;

/** What there is to choose from. */
export interface HomeOffer {
  productImageGroups: ProductImageGroups;
  optionsData: ProductOption[];
  productVariants: ProductVariant[];
}

/**
 * Matches a part of the id, and unlike the colour lookup it is sensitive to case.
 */
export const isUpholstery = ({ id }: ProductOption): boolean => id.includes(OptionIDs.upholstery);

/** One offer made of several products'. Only the first says which options there are. */
export const mergeOffers = (products: NormalizedProduct[]): HomeOffer => ({
  productImageGroups: products.reduce<ProductImageGroups>(
    (groups, { imageGroups }) => mergeProductImagesGroup(groups, imageGroups),
    {},
  ),
  optionsData: products.reduce(
    (merged, { options }) => mergeProductOptions(merged, options),
    products[0]?.options ?? [],
  ),
  productVariants: products.flatMap(({ variants }) =>
    variants.map((variant) => ({
      ...variant,
      optionValues: inOrderOf(products[0]?.options, variant.optionValues),
    })),
  ),
});

/**
 * Only the first material of a document counts; documents without one are skipped.
 */
const materialsOf = (documents: ProductDocument[]) =>
  compact(documents.map(({ c_mainMaterial }) => c_mainMaterial?.[0]));

/** Tells each upholstery value the materials of its variants, and counts the values of each material. */
export function withMaterials(options: ProductOption[], documents: ProductDocument[]) {
  const mainMaterialOf = (value: string) => {
    // The value must equal the document's `c_upholstery` exactly. A value with no matching
    // document gets an empty object, not undefined.
    const materials = materialsOf(documents.filter(({ c_upholstery }) => c_upholstery === value));
    return Object.fromEntries(materials.map((material) => [material, true]));
  };
  const optionsData = options.map((option) =>
    isUpholstery(option)
      ? {
          ...option,
          values: option.values.map((entry) => ({ ...entry, mainMaterial: mainMaterialOf(entry.value) })),
        }
      : option,
  );

  const values = optionsData.flatMap((option) => option.values);
  // Counts values, not documents: if two documents for Oat and one for Tan all name Linen, the
  // result is Linen 2. Repeated materials fall on the same key, so each appears once.
  const materialOptions: MaterialCounts = Object.fromEntries(
    materialsOf(documents).map((material) => [
      material,
      values.filter(({ mainMaterial }) => mainMaterial?.[material]).length,
    ]),
  );
  return { optionsData, materialOptions };
}
