import type { NormalizedProduct } from '@/commerce/records/product';
import { pendingEffect } from '@/foundation/pending/pending';

export const openCYO = pendingEffect('productExtras');

/** Opens a customise-your-own product in the designer. */
export const openCustomizer = ({ id, title, variants }: NormalizedProduct) =>
  openCYO({ id, title, variantId: variants[0]?.id });
