import { partition } from 'es-toolkit/array/partition';
import { toContentUri } from '@/commerce/products/gallery';
import type { ProductImage } from '@/commerce/records/product';
import { imgQueryParams } from '@/foundation/constants/images';

const PRESET = /\$.*?\$/g;
const ZOOM_PRESET = imgQueryParams.zoom.slice(1);

/** The addresses of the pictures to page through, and the video behind the play button. */
export function getHeroMedia(items: ProductImage[]): { imageSet: string[]; video?: ProductImage } {
  const [videos, images] = partition(
    items.filter(({ uri }) => uri),
    ({ isVideo }) => isVideo,
  );
  const video = videos.at(-1);
  return {
    imageSet: images.map(({ uri }) => uri + imgQueryParams.PDP),
    video: video && { ...video, uri: toContentUri(video.uri) },
  };
}

export const getZoomUri = (uri: string) => uri.replace(PRESET, () => ZOOM_PRESET);

/** The zoom view starts at the pressed picture; the others follow in their order. */
export const getZoomOrder = (imageSet: string[], start: string) =>
  imageSet.includes(start) ? [start, ...imageSet.filter((uri) => uri !== start)] : imageSet;
