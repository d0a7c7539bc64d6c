import { uniq } from 'es-toolkit/array/uniq';
import type { ProductVariant, VariantOptionValue } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';

type Variant = Pick<ProductVariant, 'id' | 'optionValues'>;

export function getVariantOptionValue(variant: Variant | undefined, optionId: string): string | undefined {
  return variant?.optionValues.find(({ name }) => name === optionId)?.value;
}

/** A variant's values in the order of its product's options, as a selection has them. Those of no option go last. */
export function inOrderOf(
  options: { id: string }[] | undefined,
  values: VariantOptionValue[],
): VariantOptionValue[] {
  const listed: VariantOptionValue[] = [];
  // A listing has a thousand variants, so no function is called for each value.
  for (const { id } of options ?? []) for (const value of values) if (value.name === id) listed.push(value);
  return listed.length === values.length ? listed : uniq([...listed, ...values]);
}

/** The selection that names this variant. */
export function getVariantSelection(variant?: Variant): Record<string, string> {
  return Object.fromEntries(variant?.optionValues.map(({ name, value }) => [name, value]) ?? []);
}

/** The options that have been chosen, in the selection's order. */
export function getChosenValues(selection: SelectedOptions, exceptOptionId?: string): VariantOptionValue[] {
  return Object.entries(selection).flatMap(([name, value]) =>
    value && name !== exceptOptionId ? [{ name, value }] : [],
  );
}

export function variantHasValues(variant: Variant, values: VariantOptionValue[]): boolean {
  return values.every(({ name, value }) => getVariantOptionValue(variant, name) === value);
}

export function getSelectedOptionsByVariantID(
  variantId: string,
  variants: Variant[] = [],
): Record<string, string> {
  return getVariantSelection(variants.find(({ id }) => id === variantId));
}

/** The variant whose values are exactly the chosen ones, in the same order. */
export function getVariantBySelectedOption<V extends Variant>(
  variants: V[] | undefined,
  selection: SelectedOptions,
): V | undefined {
  const chosen = getChosenValues(selection);
  if (chosen.length === 0) return undefined;
  return variants?.find(
    ({ optionValues }) =>
      optionValues.length === chosen.length &&
      optionValues.every(
        ({ name, value }, index) => name === chosen[index]?.name && value === chosen[index]?.value,
      ),
  );
}

export function getAllVariantsByOneOption<V extends Variant>(
  variants: V[],
  optionId: string,
  value: string,
): V[] {
  return variants.filter((variant) => getVariantOptionValue(variant, optionId) === value);
}

export function getMultiSelectedVariantsQuantity(variants: { quantity?: number }[] = []): number {
  return variants.reduce((sum, { quantity }) => (typeof quantity === 'number' ? sum + quantity : sum), 0);
}
