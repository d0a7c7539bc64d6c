import type { NormalizedProduct } from '@/commerce/records/product';
import { pendingAction } from '@/foundation/pending/pendingAction';

export const openCYO = pendingAction('productExtras');

/** Opens a customise-your-own product in the designer. */
export const openCustomizer = ({ id, title, variants }: NormalizedProduct) =>
  openCYO({ id, title, variantId: variants[0]?.id });
