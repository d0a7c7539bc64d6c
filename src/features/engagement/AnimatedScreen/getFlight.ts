import { isHomeCategory } from '@/features/product/ProductPage/page/productKinds';
import type { PressedImage } from './types';

const HOME_IMAGE_SCALE = 0.8;

export interface Flight {
  /** The picture's height before it is scaled. */
  height: number;
  scale: number;
  /** The translation that, scaled about the centre, puts the picture in the top-left corner. */
  target: { x: number; y: number };
  finalHeight: number;
}

/** How a pressed picture grows to the width of the screen. */
export function getFlight(
  { imageDims, item }: Pick<PressedImage, 'imageDims' | 'item'>,
  routePath: string,
  screenWidth: number,
): Flight {
  const isCropped = isHomeCategory(item?.c_CategoryCode) && !routePath.startsWith('/shop');
  const height = Math.round(imageDims.height * (isCropped ? HOME_IMAGE_SCALE : 1));
  const scale = screenWidth / imageDims.width;
  return {
    height,
    scale,
    target: { x: (screenWidth - imageDims.width) / 2, y: (height * scale - height) / 2 },
    finalHeight: Math.round(height * scale),
  };
}
