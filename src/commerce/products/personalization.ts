/*
 * Translates a shopper's monogram choices into the two parts of an add-to-bag request, the option
 * items and the custom properties, and compares such choices with a line already in the bag. The
 * initials travel apart from the other choices: they go into the custom properties, and on a bag
 * line they are read from the line's attribute set.
 */
import type { CartItem } from '@/commerce/records/cart';
import type { AddToCartCustomProperties, Personalization } from '@/commerce/records/selection';
import {
  CART_ITEM_OPTIONS_ID_KEYS,
  CUSTOM_FIELD_MASTER_PROD_ID,
  CUSTOM_FIELD_TAMSEL_PRODUCT_SET_ID,
  IS_MONOGRAM_PRODUCT_CUSTOM_FIELD,
  MONOGRAMMING_INITIALS_CUSTOM_FIELD,
  MONOGRAMMING_TYPE_ID,
} from '@/foundation/constants/lineAttributes';
import { parseDocument } from '@/platform/http/parseDocument';

const CART_OPTION_IDS: ReadonlySet<string> = new Set(CART_ITEM_OPTIONS_ID_KEYS);

export function getPersonalizeOptionItemsForATCRequest(
  personalization: Personalization | undefined,
  isPersonalized: boolean,
): Record<string, string> {
  // The Yes or No entry is present even when nothing was personalised.
  const items: Record<string, string> = { [MONOGRAMMING_TYPE_ID]: isPersonalized ? 'Yes' : 'No' };
  for (const [id, value] of Object.entries(personalization ?? {})) {
    // Empty choices and ids that the bag does not know are left out.
    if (value && CART_OPTION_IDS.has(id)) items[id] = value;
  }
  return items;
}

export function getCustomPropertiesForATCRequest(
  isMonogram: boolean,
  personalization?: Personalization,
  masterId?: string,
  productSetId?: string,
): AddToCartCustomProperties {
  // Empty initials are treated as none. Like the two ids below, they then leave no key at all in
  // the result.
  const initials = personalization?.[MONOGRAMMING_INITIALS_CUSTOM_FIELD];
  return {
    [IS_MONOGRAM_PRODUCT_CUSTOM_FIELD]: isMonogram,
    ...(initials && { [MONOGRAMMING_INITIALS_CUSTOM_FIELD]: initials }),
    ...(masterId && { [CUSTOM_FIELD_MASTER_PROD_ID]: masterId }),
    ...(productSetId && { [CUSTOM_FIELD_TAMSEL_PRODUCT_SET_ID]: productSetId }),
  };
}

function hasInitials(attributeSet: string | undefined, initials: string | undefined): boolean {
  try {
    // A line without an attribute set matches only a personalisation without initials.
    return initials === (attributeSet ? parseDocument(attributeSet).TX : undefined);
  } catch {
    // An attribute set that cannot be parsed counts as a different monogram, so the comparison
    // gives false instead of throwing.
    return false;
  }
}

/** Whether a bag line already carries this monogram, so that adding it again only raises its quantity. */
export function comparePDPAndCartItemPersonalizeOptions(
  personalization: Personalization,
  { c_cyoAttributeSets, optionItems = [] }: Pick<CartItem, 'c_cyoAttributeSets' | 'optionItems'>,
): boolean {
  // The initials are taken out because they are compared with the attribute set, while the
  // remaining choices are looked up among the line's option items.
  const { [MONOGRAMMING_INITIALS_CUSTOM_FIELD]: initials, ...choices } = personalization;
  return (
    hasInitials(c_cyoAttributeSets?.[0], initials) &&
    // The counts agree because the line has "monogramType" where the personalisation has the initials.
    Object.keys(personalization).length === optionItems.length &&
    Object.entries(choices).every(
      ([id, value]) => optionItems.find((item) => item.id === id)?.value === value,
    )
  );
}
