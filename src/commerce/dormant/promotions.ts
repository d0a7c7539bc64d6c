import type { PromotionSummary } from '@/commerce/records/content';
import type { ListResult } from '@/commerce/wire/common';
import type { PromotionDocument } from '@/commerce/wire/product';

/** The backend answers a request for one promotion with the bare document, and for several with a list. */
export function promotions(
  answer?: ListResult<PromotionDocument> & PromotionDocument,
): PromotionSummary[] | undefined {
  if (!answer) return undefined;
  return (answer.data ?? [answer]).map((document) => ({
    id: document.id || '',
    name: document.name || '',
    employeePromo: document.c_employeePromo,
    loyaltyOfferTerms: document.c_loyaltyOfferTerms,
  }));
}
