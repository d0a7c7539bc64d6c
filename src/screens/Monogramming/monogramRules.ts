/*
 * Works out what the monogram form offers and says, as plain functions without state. The options
 * found on the product are paired with the shopper's choices to give the active value of each.
 * Other functions word the item labels and the Apply button from the page's flags and the number
 * of ticked items.
 */
import { compact } from 'es-toolkit/array/compact';
import { getVariantOptionValue } from '@/commerce/products/variants';
import type { NormalizedProduct, ProductAdditionalOption, ProductVariant } from '@/commerce/records/product';
import { OptionIDs, type Personalization } from '@/commerce/records/selection';
import { PERSONALIZATION_ITEM_PRICE } from '@/foundation/constants/commerce';
import * as ids from '@/foundation/constants/lineAttributes';
import type { MonogrammingRouteData } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';

export type OptionValue = ProductAdditionalOption['values'][number];

/** Monograms, embossing and engraving have the same three options, under different ids. */
export function findMonogramOptions({ additionalOptions }: NormalizedProduct) {
  // If a product lists several options of one kind, the last in its list wins, whatever the order
  // of the ids passed here. A product without additional options gives undefined for each kind.
  const lastOf = (...optionIds: string[]) => additionalOptions?.findLast(({ id }) => optionIds.includes(id));
  return {
    color: lastOf(ids.MONOGRAMMING_COLOR_ID, ids.EMBOSSING_COLOR_ID, ids.ENGRAVING_COLOR_ID),
    placement: lastOf(ids.MONOGRAMMING_PLACEMENT_ID, ids.EMBOSSING_PLACEMENT_ID, ids.ENGRAVING_PLACEMENT_ID),
    style: lastOf(ids.MONOGRAMMING_STYLE_ID, ids.EMBOSSING_STYLE_ID, ids.ENGRAVING_STYLE_ID),
  };
}

/** The value that was chosen, or the first until one is. A chosen one that is no longer offered gives none. */
export function getInitialOptionValue(option: ProductAdditionalOption | undefined, chosen: Personalization) {
  // With nothing chosen, a thread list of C7969 and C3822 gives C7969. A choice of GONE gives
  // undefined rather than C7969, so the shopper isn't moved to another thread unasked.
  const chosenId = option && chosen[option.id];
  return chosenId ? option.values.find(({ id }) => id === chosenId) : option?.values[0];
}

/**
 * Sheeting prefers the secondary size and falls back to the primary one. Several variants of one
 * product differ by size, so that is enough. Otherwise the title, colour and size are joined, and
 * blanks are dropped first: with no size, Robe and White give "Robe - White", without a trailing
 * dash.
 */
export function getItemLabel(variant: ProductVariant, page: MonogrammingRouteData): string {
  const chosen = (optionId: string) => getVariantOptionValue(variant, optionId) ?? '';
  const size = chosen(OptionIDs.primarysize);
  if (page.isSheetingTemplate) return chosen(OptionIDs.secondarysize) || size;
  if (page.isMultiSelectedVariantsProduct) return size;
  return compact([page.productData.title, chosen(OptionIDs.colorname), size]).join(' - ');
}

export function getApplyText(itemCount: number, currencyCode?: string): string {
  const apply = string(keys.monogramming.apply);
  // Two items at 10 each show as "Apply $20.00"; with none ticked the price is left off.
  const { value } = makeCurrency({ value: itemCount * PERSONALIZATION_ITEM_PRICE });
  return itemCount > 0 ? `${apply} ${getStringPrice({ value, currencyCode })}` : apply;
}
