import { compact } from 'es-toolkit/array/compact';
import type {
  NormalizedProduct,
  ProductImage,
  ProductImageGroups,
  ProductVariant,
} from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { findColorImage } from './findColorImage';
import { asVideo, furtherAlternates } from './gallery';
import { getVariantOptionValue } from './variants';

const { VIDEO, ALTERNATE10, LIFESTYLE } = ProductImageGroupsType;

function imagesOfColor(groups: ProductImageGroups, color: string): ProductImage[] {
  return [VIDEO, ALTERNATE10, LIFESTYLE, ...furtherAlternates(groups)].flatMap((groupType) => {
    const image = findColorImage(groups[groupType], color);
    if (!image) return [];
    // The view type is added to a copy, so the product's own image record stays unchanged.
    return [{ ...(groupType === VIDEO ? asVideo(image) : image), groupType }];
  });
}

function fallbackImage(groups: ProductImageGroups, leadingImages: ProductImage[]): ProductImage | undefined {
  // The lifestyle picture stands in only when there is exactly one image in the ALTERNATE10 group;
  // otherwise the product's leading image does.
  return groups[ALTERNATE10]?.length === 1 && groups[LIFESTYLE] ? groups[LIFESTYLE][0] : leadingImages[0];
}

/** The product page's gallery for one colour: at most one entry of each view type. */
export function getProductImages(
  product?: NormalizedProduct,
  variant?: ProductVariant,
  wantedColor?: string,
  frontViewType?: string,
): ProductImage[] {
  if (!product?.imageGroups) return [];
  // An empty colour counts as missing here and falls through to the next source.
  const color = wantedColor || getVariantOptionValue(variant, OptionIDs.colorname) || product.c_colorname;
  const ofColor = color ? imagesOfColor(product.imageGroups, color) : [];
  const images = ofColor.length > 0 ? ofColor : compact([fallbackImage(product.imageGroups, product.images)]);
  const front = images.find(({ groupType }) => frontViewType && groupType === frontViewType);
  return compact([front, ...images.filter((image) => image !== front)]).filter(({ uri }) => uri);
}
