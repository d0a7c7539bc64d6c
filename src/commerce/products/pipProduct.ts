import { addImagePreset } from '@/commerce/products/withImagePreset';
import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { imgQueryParams } from '@/foundation/constants/images';

export interface PipCarouselImage extends ProductImage {
  /** The colour that the image was chosen for. */
  colorValue?: string;
  /** The search hit's own picture, from which the product page cannot open with its animation. */
  usePipFallbackImage?: boolean;
}

const colorOptionId = (product: NormalizedProduct) => product.customColorOptionId ?? OptionIDs.colorname;

const withPreset = (uri: string) => addImagePreset(uri, imgQueryParams.zuZir);

/** A group without a number goes last. */
const alternateNumber = ({ groupType = '' }: ProductImage) =>
  Number(/^alternate(\d+)/.exec(groupType)?.[1] ?? Number.MAX_SAFE_INTEGER);

function firstImageOfEachGroup(
  product: NormalizedProduct,
  colorValue: string | undefined,
): PipCarouselImage[] {
  const optionId = colorOptionId(product);
  return Object.entries(product.imageGroups ?? {}).flatMap(([groupType, images]) => {
    if (groupType !== 'video' && groupType !== 'lifestyle' && !groupType.startsWith('alt')) return [];
    const image = images.find(({ uri, options }) => uri && options?.[optionId]?.[0] === colorValue);
    return image
      ? { ...image, uri: withPreset(image.uri), colorValue, groupType, isVideo: groupType === 'video' }
      : [];
  });
}

function fallbackImages(product: NormalizedProduct, colorValue = ''): PipCarouselImage[] {
  const { isCYOProduct, isUnMadeProduct, isCustomHomePDP, images, pipFallbackImage } = product;
  if ((isCYOProduct || isUnMadeProduct || isCustomHomePDP) && images[0]?.uri)
    return [{ ...images[0], colorValue }];
  if (!pipFallbackImage) return [];
  return [{ uri: withPreset(pipFallbackImage.replace(/\?.*/, '')), colorValue, usePipFallbackImage: true }];
}

/** A tile's pictures in one colour: the preferred view, a second picture, the video, then the other views. */
export function getPipProductCarouselImages(product: NormalizedProduct, color?: string): PipCarouselImage[] {
  const base = product.setProducts?.[0] ?? product;
  const colorValue = color || base.preselectedColor;
  const preferredGroup = base.images[0]?.groupType ?? (base.isCustomHomePDP ? 'lifestyle' : 'alternate10');

  const images = firstImageOfEachGroup(base, colorValue);
  if (images.length === 0)
    return fallbackImages(
      { ...base, pipFallbackImage: base.pipFallbackImage || product.pipFallbackImage },
      colorValue,
    );

  const preferred = images.filter(({ groupType }) => groupType === preferredGroup);
  const others = images.filter(({ groupType }) => groupType !== preferredGroup);
  const stills = [
    ...others.filter(({ groupType }) => groupType === 'lifestyle'),
    ...others
      .filter(({ groupType }) => groupType?.startsWith('alt'))
      .sort((a, b) => alternateNumber(a) - alternateNumber(b)),
  ];
  return [
    ...preferred,
    ...stills.slice(0, 1),
    ...others.filter(({ isVideo }) => isVideo),
    ...stills.slice(1),
  ];
}

/** The promotion line of a tile. A set's first member stands for the set. */
export function getPipProductPromo(product: NormalizedProduct): string | undefined {
  const { promotionsDetails } = (product.type?.set && product.setProducts?.[0]) || product;
  return promotionsDetails?.find((promotion) => promotion.promotion_id && promotion.callout_msg)?.callout_msg;
}

/** The variant to preselect on the product page: the tile's own, unless another colour was chosen. */
export function getPipProductVariantId(product: NormalizedProduct, color?: string): string | undefined {
  if (!product.type?.variant) return undefined;
  return !color || product.variantOptionValues?.[colorOptionId(product)] === color ? product.id : undefined;
}
