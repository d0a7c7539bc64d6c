import type { GiftCardSettings } from '@/commerce/records/content';
import { PGCDefaultAmounts, VGCDefaultAmounts } from '@/foundation/constants/commerce';

/** The least and the greatest amount in which a gift card is offered. */
export function getGiftCardPrice(
  isVirtual: boolean | undefined,
  content?: GiftCardSettings,
): { min: number; max: number } {
  const offered = (isVirtual ? content?.virtual : content?.traditional)?.amounts;
  const defaults = isVirtual && !content ? VGCDefaultAmounts : PGCDefaultAmounts;
  const amounts = offered?.length ? offered : defaults;
  return { min: Math.min(...amounts), max: Math.max(...amounts) };
}
