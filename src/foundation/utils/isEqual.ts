import { Decimal } from 'decimal.js';
import { isEqualWith } from 'es-toolkit/predicate/isEqualWith';

/** Whether two values say the same, however deep. The library alone finds no two amounts of money equal. */
export const isEqual = (one: unknown, other: unknown): boolean =>
  isEqualWith(one, other, (a, b) => (Decimal.isDecimal(a) && Decimal.isDecimal(b) ? a.equals(b) : undefined));
