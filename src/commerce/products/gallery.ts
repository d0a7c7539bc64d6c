import type { ProductImage, ProductImageGroups } from '@/commerce/records/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';

/** The file behind a picture's address. A whole segment is replaced: the host's name may hold the word too. */
export const toContentUri = (uri: string): string => uri.replace('/image/', '/content/');

/** A video is listed with the address of its still; the film itself is served as content. */
export function asVideo(image: ProductImage): ProductImage {
  return { ...image, uri: toContentUri(image.uri), isVideo: true };
}

/** The alternate views that close a gallery, in the backend's order. */
export function furtherAlternates(groups: ProductImageGroups): string[] {
  return Object.keys(groups).filter(
    (viewType) => viewType.includes('alternate') && viewType !== ProductImageGroupsType.ALTERNATE10,
  );
}
