/*
 * Holds the conversions that other normalizers build on: texts by locale, money, pictures and
 * product options. They keep no state. For the options, the configured attributes of the given
 * variants are collected first, then optionValue reads each value and looks up its label by
 * locale.
 */
import type * as Platform from '@commercetools/platform-sdk';
import { Decimal } from 'decimal.js';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { Reading } from '@/commerce/commercetools/types';
import type { ProductImage, ProductOption, ProductOptionValue } from '@/commerce/records/product';
import type { Currency } from '@/foundation/money/types';

/** The text of the locale, or else of ever shorter forms of its tag: "en-US", then "en". */
export function localizedString(locale: string, texts?: Platform.LocalizedString): string | undefined {
  // "zh-Hant-TW" is tried as "zh-Hant", then as "zh"; a tag without a hyphen gives an empty text
  // here, which ends the recursion.
  const shorter = locale.split('-').slice(0, -1).join('-');
  return texts?.[locale] || (shorter ? localizedString(shorter, texts) : undefined);
}

/**
 * Decimal keeps the amount exact: 1999 cents become 19.99.
 */
export const typedMoney = ({ centAmount, currencyCode }: Platform.Money): Currency => ({
  value: new Decimal(centAmount).div(100),
  currencyCode,
});

/**
 * Undoes typedMoney. The cents are whole as long as the value has at most two decimals.
 */
export const toCents = ({ value, currencyCode }: Currency): Platform.Money => ({
  centAmount: value.times(100).toNumber(),
  currencyCode,
});

export const price = (record?: Platform.Price): Currency | undefined => record && typedMoney(record.value);

export const image = ({ url, label, dimensions }: Platform.Image): ProductImage => ({
  uri: url,
  alt: label,
  width: dimensions.w,
  height: dimensions.h,
});

function optionValue(locale: string, attributeValue: unknown): ProductOptionValue[] {
  if (typeof attributeValue === 'string')
    return attributeValue ? [{ name: attributeValue, value: attributeValue }] : [];

  // Object() turns null and undefined into an empty object, so the destructuring cannot throw; a
  // number or boolean has no key either and gives no value.
  const { key, label }: { key?: string; label?: string | Platform.LocalizedString } = Object(attributeValue);
  if (!key) return [];
  return [{ name: (typeof label === 'string' ? label : localizedString(locale, label)) ?? key, value: key }];
}

/** One option for each configured attribute that the variants have, in the order of first mention. */
export function options(
  { locale, variantOptions }: Reading,
  variants: Platform.ProductVariant[],
): ProductOption[] {
  const attributes = variants
    .flatMap((variant) => variant.attributes ?? [])
    .filter(({ name }) => variantOptions.includes(name));

  return uniqBy(attributes, ({ name }) => name).map(({ name }) => {
    const values = attributes
      .filter((other) => other.name === name)
      .flatMap(({ value }) => optionValue(locale, value));
    // Variants often share a value: sizes S, M and S are listed as S and M.
    return { id: name, name, values: uniqBy(values, ({ value }) => value) };
  });
}
