import type { Currency } from '@/foundation/money/types';
import { tr } from './translations';

/** An amount that is absent or cannot be formatted has no text. */
export function formatMoney(money: Currency | null | undefined): string | undefined {
  if (!money?.value) return undefined;
  try {
    return tr.currency(money);
  } catch {
    return undefined;
  }
}

/** The two ends of a range, or the one that there is. */
export const formatRange = (from: Currency | undefined, to: Currency | undefined): string =>
  [formatMoney(from), formatMoney(to)].filter(Boolean).join(' - ');
