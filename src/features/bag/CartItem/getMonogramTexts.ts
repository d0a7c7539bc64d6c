/*
 * Builds the texts that describe a line's monogram from its option items and from the JSON in its
 * first attribute set.
 */
import compact from 'lodash/compact';
import get from 'lodash/get';
import type { CartItem } from '@/commerce/records/cart';
import { CART_ITEM_OPTIONS_ID_KEYS, MONOGRAMMING_TYPE_ID } from '@/foundation/constants/lineAttributes';
import { keys, string } from '@/foundation/i18n/i18n';
import { parseJson } from '@/foundation/utils/parseJson';

const DESCRIBED_OPTIONS = new Set<string>(
  CART_ITEM_OPTIONS_ID_KEYS.filter((id) => id !== MONOGRAMMING_TYPE_ID),
);

/** What the shopper chose for a monogram: its colour, style and placement, then the initials. */
export function getMonogramTexts({ optionItems = [], c_cyoAttributeSets }: CartItem): string[] {
  // get returns undefined when there is nothing to read from, so a line without attribute sets
  // just has no initials.
  const initials: unknown = get(parseJson(c_cyoAttributeSets?.[0]), 'TX');
  // Dropped entries leave no gap in the list.
  return compact([
    ...optionItems.filter(({ id }) => DESCRIBED_OPTIONS.has(id)).map(({ text }) => text),
    Boolean(initials) && `${string(keys.cart.initials)}: ${initials}`,
  ]);
}
