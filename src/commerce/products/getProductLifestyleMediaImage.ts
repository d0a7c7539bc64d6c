/*
 * Builds the address of a product's lifestyle picture from its id alone.
 */
import { QM_MEDIA_IMAGE_SERVICE_URL } from '@/foundation/constants/images';

export function getProductLifestyleMediaImage(productId: string): string {
  return `${QM_MEDIA_IMAGE_SERVICE_URL}s7-${productId}_lifestyle`;
}
