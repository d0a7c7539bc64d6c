import { Decimal } from 'decimal.js';
import type { Product } from '@/sandbox/catalogue/types';
import { sum, toCents, ZERO } from '@/sandbox/shop/money';
import type { Line } from '@/sandbox/shop/types';
import { requireVariant } from './products';

/** The attribute in which the shopper names the amount of these products. */
const AMOUNT_FIELDS: Partial<Record<Product['kind'], string>> = {
  virtualGiftCard: 'c_gcPrice',
  donation: 'c_gcPrice',
  customGiftCard: 'c_customPGCPrice',
};

const amountIn = (value: unknown) =>
  typeof value === 'number' && value > 0 ? toCents(new Decimal(value)) : ZERO;

export function findOptionValue(product: Product, { id, valueId }: Line['options'][number]) {
  const option = product.options.find((each) => each.id === id);
  const value = option?.values.find((each) => each.id === valueId);
  return option && value && { ...value, optionName: option.name };
}

/** The selling price and the list price of one unit, with its options. */
export function unitPricesOf(line: Line) {
  const { product, variant } = requireVariant(line.variantId);
  const amountField = AMOUNT_FIELDS[product.kind];
  if (amountField) {
    const amount = amountIn(line.custom[amountField]);
    return { price: amount, listPrice: amount };
  }
  const extras = sum([
    ...line.options.map((option) => new Decimal(findOptionValue(product, option)?.price ?? 0)),
    // On a product from the designer this attribute holds the design's surcharge.
    line.custom.c_fluidRecipeId ? amountIn(line.custom.c_gcPrice) : ZERO,
  ]);
  return { price: extras.plus(variant.price), listPrice: extras.plus(variant.listPrice) };
}
