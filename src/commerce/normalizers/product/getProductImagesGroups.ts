import type { ProductImage, ProductImageGroups, ProductOption } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import type { ImageGroupDocument } from '@/commerce/wire/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';

function groupOptions({ variation_attributes: attributes }: ImageGroupDocument): Record<string, string[]> {
  const options: Record<string, string[]> = {};
  for (const { id, values } of attributes ?? []) {
    if (id && values?.length) options[id] = values.map(({ value }) => value);
  }
  return options;
}

function groupImages(group: ImageGroupDocument): ProductImage[] {
  const [attribute] = group.variation_attributes ?? [];
  const tags = {
    optionId: attribute?.id,
    optionValue: attribute?.values?.[0]?.value,
    options: groupOptions(group),
  };
  return (group.images ?? []).flatMap(({ link, alt }) => (link ? [{ uri: link, alt, ...tags }] : []));
}

/** The images by view type, without those of colours that are not on offer. */
export function getProductImagesGroups(
  groups: ImageGroupDocument[] | undefined,
  colorOption?: ProductOption,
  isConfigurable = false,
): ProductImageGroups | undefined {
  if (!groups?.length) return undefined;
  const colors = new Set(colorOption?.values.map(({ value }) => value));
  const showsOfferedColor = ({ options }: ProductImage) =>
    colors.size === 0 || options?.[OptionIDs.colorname]?.some((color) => colors.has(color));

  const byViewType: ProductImageGroups = {};
  for (const group of groups) {
    const { view_type: viewType } = group;
    // The large picture of a create-your-own product belongs to no colour.
    const keepsAll = isConfigurable && viewType === ProductImageGroupsType.LARGE;
    const images = groupImages(group);
    // The images of a group show the same colours.
    const [first] = images;
    if (viewType && first && (keepsAll || showsOfferedColor(first)))
      byViewType[viewType] = [...(byViewType[viewType] ?? []), ...images];
  }
  return byViewType;
}
