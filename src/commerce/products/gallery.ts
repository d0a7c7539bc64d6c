import type { ProductImage, ProductImageGroups } from '@/commerce/records/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';

/** A video is listed with the address of its still; the film itself is served as content. */
export function asVideo(image: ProductImage): ProductImage {
  return { ...image, uri: image.uri.replace('/image/', '/content/'), isVideo: true };
}

/** The alternate views that close a gallery, in the backend's order. */
export function furtherAlternates(groups: ProductImageGroups): string[] {
  return Object.keys(groups).filter(
    (viewType) => viewType.includes('alternate') && viewType !== ProductImageGroupsType.ALTERNATE10,
  );
}
