import type { MultiSelectedVariant } from '@/commerce/records/selection';
import { logError } from '@/foundation/errors/logError';
import type { SizeOptionsProps } from './types';

/** Tells the page of a variant's new quantity, and gives the new list of chosen variants. */
export function applyQuantity(page: SizeOptionsProps, changed: MultiSelectedVariant): MultiSelectedVariant[] {
  const chosen = (page.multiSelectedVariants ?? []).map((variant) =>
    variant.id === changed.id ? changed : variant,
  );
  page.setMultiSelectedVariants(chosen);
  if (changed.quantity) page.getVariantFullData?.(changed.id).catch(logError);
  else page.setPersonalizedProductStatus?.({ [changed.id]: false });
  return chosen;
}
