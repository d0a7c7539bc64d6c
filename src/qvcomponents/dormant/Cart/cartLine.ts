/*
 * Describes one line of a cart and derives from it the picture, the ordered variant and the
 * readable option names. The variant lookup feeds the option lookup, and missing lists end in
 * undefined or an empty array, not in an exception.
 */
import type { Currency } from '@/foundation/money/types';

interface NamedValue {
  name: string;
  value: string;
}

export interface CartLine {
  itemId: string;
  /** The ordered variant. */
  productId: string;
  title: string;
  quantity: number;
  price?: Currency;
  originalPrice?: Currency;
  totalPrice?: Currency;
  itemText?: string;
  images?: readonly { uri?: string }[];
  options?: readonly { id: string; name: string; values: readonly NamedValue[] }[];
  variants?: readonly { id: string; available?: boolean; optionValues: readonly NamedValue[] }[];
  inventory?: { stock?: number };
}

/**
 * Skips entries whose uri is missing or empty, so [{}, { uri: 'a.jpg' }] gives 'a.jpg'.
 */
export const pictureOf = ({ images }: CartLine) => images?.find(({ uri }) => uri)?.uri;

export const orderedVariant = ({ variants, productId }: CartLine) =>
  variants?.find(({ id }) => id === productId);

/** The ordered variant's options by the names that a shopper knows, such as "Color" and "Navy". */
export function selectedOptions(line: CartLine): NamedValue[] {
  // For { name: 'size', value: 'M' }, the option with id "size" and its value "M" give { name:
  // 'Size', value: 'Medium' }. A pair without both names is dropped.
  return (orderedVariant(line)?.optionValues ?? []).flatMap(({ name, value }) => {
    const option = line.options?.find(({ id }) => id === name);
    const choice = option?.values.find((entry) => entry.value === value);
    return option?.name && choice?.name ? [{ name: option.name, value: choice.name }] : [];
  });
}
