import { Decimal } from 'decimal.js';

export const ZERO = new Decimal(0);

export const sum = (amounts: Decimal[]) => Decimal.sum(ZERO, ...amounts);

export const toCents = (amount: Decimal) => amount.toDecimalPlaces(2, Decimal.ROUND_HALF_UP);

export const percentOf = (amount: Decimal, percent: Decimal.Value) =>
  toCents(amount.times(percent).dividedBy(100));

/** Splits an amount in proportion to the weights, into whole cents that add up to it exactly. */
export function prorate(amount: Decimal, weights: Decimal[]): Decimal[] {
  let amountLeft = amount;
  let weightLeft = sum(weights);
  return weights.map((weight) => {
    if (weight.isZero()) return ZERO;
    const share = toCents(amountLeft.times(weight).dividedBy(weightLeft));
    amountLeft = amountLeft.minus(share);
    weightLeft = weightLeft.minus(weight);
    return share;
  });
}
