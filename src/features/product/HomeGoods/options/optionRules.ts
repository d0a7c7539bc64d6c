/*
 * Pure rules that turn a home product's options and variants into what the option pickers show:
 * the order of options, the swatches, the sale split and the price and size texts. Nothing is kept
 * between calls and the inputs aren't changed, so a caller passes the current selection in each
 * time. `toSwatches` takes that selection as a context object, while `getVariantForSwatch` works
 * the other way and finds a variant for a given selection.
 */
import { minBy } from 'es-toolkit/array/minBy';
import { partition } from 'es-toolkit/array/partition';
import { getProductDimension } from '@/commerce/normalizers/product/getProductDimension';
import { optionValueMatchedSelectedMaterial } from '@/commerce/products/home/homeOptions';
import { normalizeOptionData } from '@/commerce/products/options';
import {
  getAllVariantsByOneOption,
  getVariantBySelectedOption,
  getVariantOptionValue,
} from '@/commerce/products/variants';
import type { ProductOption, ProductVariant } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';
import type { ProductDocument } from '@/commerce/wire/product';
import { isUpholstery } from '@/features/product/HomeGoods/selection/linkedProducts';
import type { HomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';

/** The option in the colour's role leads. A second one that would fit that role is left out. */
export function orderOptions(options: ProductOption[], colorOptionId: string): ProductOption[] {
  // The match ignores case and accepts a part of the id, so a colour id of `color` also catches
  // `frameColor`. `partition` keeps the given order inside both groups.
  const [colors, others] = partition(options, ({ id }) =>
    id.toLowerCase().includes(colorOptionId.toLowerCase()),
  );
  // `slice` yields an empty list when nothing matched, so the others then stand alone with no
  // undefined entry in front.
  return [...colors.slice(0, 1), ...others];
}

type SwatchContext = Pick<
  HomeSelection,
  'productImageGroups' | 'productVariants' | 'selectedOptions' | 'selectedMaterialOptions'
>;

/** The values that pass the material filter, each with its picture and its availability beside the other choices. */
export function toSwatches(option: ProductOption, context: SwatchContext): ProductOption {
  const { selectedMaterialOptions: materials } = context;
  // The material filter touches upholstery options only, and an empty material selection means no
  // filter.
  const isFiltered = isUpholstery(option) && Object.keys(materials).length > 0;
  const pictures = context.productImageGroups[ProductImageGroupsType.SWATCH];
  // A value without `mainMaterial` passes even while the filter is on, so values stay visible
  // until their materials are known.
  const values = option.values
    .filter(
      ({ mainMaterial }) =>
        !isFiltered || !mainMaterial || optionValueMatchedSelectedMaterial(materials, mainMaterial),
    )
    .map((entry) => ({
      ...entry,
      swatch: pictures?.find(({ options }) => options?.[option.id]?.includes(entry.value))?.uri,
    }));
  // Filtering comes first, so the normalizer is handed only the values that remain.
  return normalizeOptionData({ ...option, values }, context.selectedOptions, context.productVariants);
}

/** The variant that the selection names; else one of the selection's colour, if possible in stock. */
export function getVariantForSwatch(
  variants: ProductVariant[],
  selection: SelectedOptions,
  optionId: string,
) {
  // With nothing chosen for this option, the lookup runs with an empty string instead of
  // undefined.
  const inColor = getAllVariantsByOneOption(variants, optionId, selection[optionId] ?? '');
  return (
    getVariantBySelectedOption(variants, selection) ??
    inColor.find(({ available }) => available) ??
    inColor[0]
  );
}

/** A swatch with any variant on sale is a sale swatch. `salePrice` is the lowest among those that show. */
export function splitVariantsByPriceType({ id, values }: ProductOption, variants: ProductVariant[]) {
  // Values are compared in lower case. A variant that lacks the option gives undefined here and so
  // never counts.
  const saleVariantsOf = (value: string) =>
    variants.filter(
      (variant) =>
        variant.priceType.includes('sale') &&
        getVariantOptionValue(variant, id)?.toLowerCase() === value.toLowerCase(),
    );
  const [sale, regular] = partition(values, ({ value }) => saleVariantsOf(value).length > 0);
  // A variant without a price becomes an empty list and drops out of the flattening. If none has a
  // price, `salePrice` is undefined.
  const prices = sale.flatMap(({ value }) => saleVariantsOf(value)).flatMap(({ price }) => price ?? []);
  return { regular, sale, salePrice: minBy(prices, ({ value }) => value.toNumber()) };
}

/**
 * The Set folds equal ends into one: 120, 80 and 100 give the texts for 80 and 120 joined by a
 * dash, while 80 and 80 give a single price.
 */
export function getPriceString(prices: number[]): string | undefined {
  if (prices.length === 0) return undefined;
  const ends = new Set([Math.min(...prices), Math.max(...prices)]);
  return [...ends].map((value) => getStringPrice(makeCurrency({ value }))).join(' - ');
}

/**
 * An empty measurement also comes back as undefined, so callers have one case of absence to
 * handle.
 */
export function getSizeDetails(variant?: ProductDocument): string | undefined {
  const rows = variant?.c_dimensionData ? getProductDimension(variant.c_dimensionData) : undefined;
  return rows?.find(({ key }) => key === 'Overall Dimensions')?.imperial || undefined;
}
