/*
 * Picks the few pictures that a product is shown with first, and the colour they share. Home
 * products go by the selection of one chosen variant, others by a colour and an order of view
 * types. Both ways fall back to pictures regardless of colour when nothing fits, and both end by
 * adding the same image preset.
 */
import { compact } from 'es-toolkit/array/compact';
import { chooseHomeVariant } from '@/commerce/products/home/chooseHomeVariant';
import { imageFitsSelection } from '@/commerce/products/home/homeImages';
import { getVariantSelection } from '@/commerce/products/variants';
import { addImagePreset } from '@/commerce/products/withImagePreset';
import type {
  ProductImage,
  ProductImageGroups,
  ProductOption,
  ProductVariant,
} from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { imgQueryParams } from '@/foundation/constants/images';
import { ProductImageGroupsType } from '@/foundation/constants/product';

const { ALTERNATE10, LIFESTYLE, LARGE } = ProductImageGroupsType;

const colorsOf = (image?: ProductImage) => image?.options?.[OptionIDs.colorname] ?? [];

/**
 * Pictures without a colour are passed over, and the first colour of the first one that has any is
 * returned.
 */
export const firstColorIn = (images?: ProductImage[]): string | undefined =>
  colorsOf(images?.find((image) => colorsOf(image).length > 0))[0];

const formatPrioritizeImages = (images: ProductImage[]): ProductImage[] =>
  images.map((image) => ({ ...image, uri: addImagePreset(image.uri, imgQueryParams.zuZir) }));

/** The lifestyle and the large image of the variant that a home product starts with. */
export function getHomePrioritizeImages(
  colorOptionId: string,
  options: ProductOption[] | undefined,
  variants: ProductVariant[],
  wantedVariantId: string | undefined,
  groups: ProductImageGroups = {},
): ProductImage[] {
  const selection = getVariantSelection(
    chooseHomeVariant({ options, variants }, colorOptionId, wantedVariantId),
  );
  // Lifestyle comes before large, here and in the fallback.
  const candidates = [groups[LIFESTYLE], groups[LARGE]];
  // An empty selection is treated as no match, so the first picture of each type is used instead.
  const fitting =
    Object.keys(selection).length > 0
      ? compact(candidates.map((images) => images?.find((image) => imageFitsSelection(image, selection))))
      : [];
  return formatPrioritizeImages(
    fitting.length > 0 ? fitting : compact(candidates.map((images) => images?.[0])),
  );
}

/**
 * One image of each leading view type, all of one colour. Without a starting colour, the first image
 * that has one decides it.
 */
export function getCommonPrioritizeImages(
  groups: ProductImageGroups = {},
  priorityType?: string,
  startingColor = '',
): { images: ProductImage[]; preselectedColor: string } {
  // `ALTERNATE10` already leads by default. Dropping it as a priority keeps it among the fallback
  // types below.
  const leadingType = priorityType === ALTERNATE10 ? undefined : priorityType;
  // The set keeps the first of two equal types: a priority of `LARGE` gives large, alternate10,
  // lifestyle.
  const viewTypes = [...new Set(compact([leadingType, ALTERNATE10, LIFESTYLE, LARGE]))];
  const color =
    startingColor || (firstColorIn(viewTypes.flatMap((viewType) => groups[viewType] ?? [])) ?? '');

  // View types without an accepted picture are skipped, so the result may be shorter than the list
  // of types.
  const take = (types: string[], accepts: (image: ProductImage) => boolean) =>
    types.flatMap((groupType) => {
      const image = groups[groupType]?.find(accepts);
      return image ? [{ ...image, groupType }] : [];
    });
  const ofColor = take(viewTypes, (image) => colorsOf(image).includes(color));
  // The priority type is used only in the right colour; the colour-blind fallback leaves it out.
  const fallbackTypes = viewTypes.filter((viewType) => viewType !== leadingType);

  return {
    images: formatPrioritizeImages(ofColor.length > 0 ? ofColor : take(fallbackTypes, () => true)),
    preselectedColor: color,
  };
}
