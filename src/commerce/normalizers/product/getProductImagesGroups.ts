/*
 * Regroups the document's image groups into one list per view type, leaving out pictures of
 * colours that the given option doesn't hold. Each picture carries the option values of its group,
 * so later steps can match it to a selection.
 */
import type { ProductImageGroups, ProductOption } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import type { ImageGroupDocument } from '@/commerce/wire/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';

/** The images by view type, without those of colours that are not on offer. */
export function getProductImagesGroups(
  groups: ImageGroupDocument[] | undefined,
  colorOption?: ProductOption,
  isConfigurable = false,
): ProductImageGroups | undefined {
  if (!groups?.length) return undefined;
  // Without an option or values the set is empty, which below means that no colour filter applies.
  const colors = new Set(colorOption?.values.map(({ value }) => value));
  const { colorname } = OptionIDs;

  const byViewType: ProductImageGroups = {};
  for (const { view_type: viewType, images, variation_attributes: attributes } of groups) {
    const options: Record<string, string[]> = {};
    for (const { id, values } of attributes ?? []) {
      if (id && values?.length) options[id] = values.map(({ value }) => value);
    }
    // The large picture of a create-your-own product belongs to no colour.
    const keepsAll = colors.size === 0 || (isConfigurable && viewType === ProductImageGroupsType.LARGE);
    // One offered colour is enough to keep a group that names several.
    if (!viewType || !(keepsAll || options[colorname]?.some((color) => colors.has(color)))) continue;

    const attribute = attributes?.[0];
    const tags = { optionId: attribute?.id, optionValue: attribute?.values?.[0]?.value, options };
    for (const { link, alt } of images ?? []) {
      if (!link) continue;
      // Groups of the same view type are joined in document order.
      byViewType[viewType] ??= [];
      byViewType[viewType].push({ uri: link, alt, ...tags });
    }
  }
  return byViewType;
}
