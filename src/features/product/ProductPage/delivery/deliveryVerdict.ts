import { checkNddAvailabilityByCutOffTime } from '@/commerce/delivery/sameDay';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { MultiSelectedVariant } from '@/commerce/records/selection';
import { keys, string } from '@/foundation/i18n/i18n';

export type DeliveryFacts = Pick<
  NormalizedProduct,
  'c_isEligibleForSDD' | 'c_isEligibleForNDD' | 'c_cutOffTime' | 'c_cutOffTimeInGMT'
>;

export const isEligible = (variant?: DeliveryFacts) =>
  Boolean(variant?.c_isEligibleForSDD || variant?.c_isEligibleForNDD);

/** Whether to speak of next-day delivery: the same day is not offered, or its cut-off has passed. */
export function isNextDay(variant: DeliveryFacts = {}): boolean {
  const { c_isEligibleForSDD: sameDay, c_isEligibleForNDD: nextDay } = variant;
  if (sameDay) return checkNddAvailabilityByCutOffTime(variant.c_cutOffTimeInGMT);
  return sameDay === undefined ? nextDay !== undefined : nextDay === true;
}

export const getDeliveryTitle = (isNDD?: boolean) =>
  string(isNDD ? keys.sddNdd.nddTitle : keys.sddNdd.sddTitle);

/** The variant that the verdict is about: of several that were chosen, the first eligible one, else the first. */
export function getTargetVariantId(
  multiSelectedVariants: Pick<MultiSelectedVariant, 'id' | 'quantity'>[],
  variantsFullData: Record<string, DeliveryFacts | undefined>,
): string | undefined {
  const ids = multiSelectedVariants.filter(({ quantity }) => quantity).map(({ id }) => id);
  return ids.find((id) => isEligible(variantsFullData[id])) ?? ids[0];
}
