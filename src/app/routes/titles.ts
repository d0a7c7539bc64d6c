/*
 * Builds the titles of screens from the data that a route was opened with. That data is untyped,
 * so each value is checked before use, and a missing or odd one leads to a default text instead of
 * an error.
 */
import { SCREEN_TITLE } from '@/foundation/constants/texts';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { isObject } from '@/foundation/utils/emptiness';
import type { ActivatedRoute } from '@/framework/router/types';

/**
 * Does not convert: the text '3' counts as no count at all.
 */
const asCount = (value: unknown) => (typeof value === 'number' ? value : undefined);

export const upper = (key: TranslationKey): string => string(key).toUpperCase();

/** The title that the opener gave, else `fallback`. */
export const givenTitle =
  (fallback: string) =>
  ({ data }: ActivatedRoute): string =>
    typeof data.title === 'string' ? data.title : fallback;

export const reviewsTitle = ({ data }: ActivatedRoute): string =>
  string(keys.screenTitles.reviews, { count: asCount(data.reviewsCount) ?? 0 }).toUpperCase();

export const cartTitle = ({ data }: ActivatedRoute): string =>
  string(keys.screenTitles.cart, { count: asCount(data.count) ?? 0 });

/**
 * Only a missing count drops the number from the title. A count of 0 is still shown, which a plain
 * truth test would prevent.
 */
export function cartItemsTitle({ data }: ActivatedRoute): string {
  const count = asCount(data.count);
  return count === undefined
    ? string(keys.screenTitles.cartItems, { title: SCREEN_TITLE })
    : string(keys.screenTitles.cartItemsWithCount, { title: SCREEN_TITLE, count });
}

/**
 * An address object whose id is missing or empty counts as new, so its form is titled as adding
 * one.
 */
export function addressTitle({ data: { address } }: ActivatedRoute): string {
  const isSaved = isObject(address) && 'id' in address && Boolean(address.id);
  const { editAddress, addNewAddress } = keys.formDeliveryAddressComponent;
  return string(isSaved ? editAddress : addNewAddress).toUpperCase();
}
