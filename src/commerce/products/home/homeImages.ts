import { asVideo, furtherAlternates } from '@/commerce/products/gallery';
import type { ProductImage, ProductImageGroups } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';

const { VIDEO, LIFESTYLE, ALTERNATE10 } = ProductImageGroupsType;

/** Only the options that the image is tagged with, and that have been chosen, can rule it out. */
export function imageFitsSelection({ options }: ProductImage, selection: SelectedOptions): boolean {
  if (!options) return false;
  return Object.entries(options).every(([id, values]) => {
    const chosen = selection[id];
    return !chosen || values.includes(chosen);
  });
}

export function getUriFormProductImageGroup(
  images: ProductImage[] | undefined,
  selection: SelectedOptions,
): string | undefined {
  return images?.find((image) => imageFitsSelection(image, selection))?.uri;
}

/** The gallery of a home product for the current selection, led by its video. */
export function getHomeProductImages(
  groups: ProductImageGroups | undefined,
  selection: SelectedOptions,
): ProductImage[] {
  if (!groups || Object.keys(selection).length === 0) return [];
  const fitting = (viewType: string) =>
    (groups[viewType] ?? []).filter((image) => imageFitsSelection(image, selection));
  return [
    ...fitting(VIDEO).slice(0, 1).map(asVideo),
    ...[LIFESTYLE, ALTERNATE10, ...furtherAlternates(groups)].flatMap(fitting),
  ];
}

/** In each view type, the second product's images come first. */
export function mergeProductImagesGroup(
  first: ProductImageGroups = {},
  second: ProductImageGroups = {},
): ProductImageGroups {
  return Object.fromEntries(
    Object.keys({ ...second, ...first }).map((viewType) => [
      viewType,
      [...(second[viewType] ?? []), ...(first[viewType] ?? [])],
    ]),
  );
}
