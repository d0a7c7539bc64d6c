import type { AmountPickerItem } from '@/commerce/records/content';
import { getStringPrice, SHORT_AMOUNT_FORMAT } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';

/** The items of an amount picker, for a donation or a gift card. */
export function donationNormalizer(amounts: readonly (number | string)[]): AmountPickerItem[] {
  return amounts.map((amount) => ({
    id: String(amount),
    value: String(amount),
    label: getStringPrice(makeCurrency({ value: amount }), SHORT_AMOUNT_FORMAT),
  }));
}
