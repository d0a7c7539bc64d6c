/*
 * Decides how a product's price reads. A usable custom price wins, then a gift card's range, and
 * only then does the price type count; a type without a case of its own shows the plain price.
 * Single amounts and ranges go through Amount, which reduces a range with equal ends to one
 * amount. The partly reduced types return a fragment, so the parent lays out two texts. The styles
 * are exported for other places that show prices.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { getGiftCardPrice } from '@/commerce/products/getGiftCardPrice';
import type { GiftCardSettings } from '@/commerce/records/content';
import type { ProductPrice } from '@/commerce/records/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { readPrices } from '@/foundation/money/readPrices';
import type { Currency } from '@/foundation/money/types';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { formatMoney, formatRange } from '@/qvcomponents/formatMoney';

/**
 * The price type is widened to any string, so an unknown one is accepted and lands in the default
 * case.
 */
export interface ProductItemPricesProps extends Omit<ProductPrice, 'priceType'> {
  priceType?: string;
  /** A personalised price, which overrides everything else. */
  customPrice?: string;
  /**
   * Either gift card flag leads to the range from min to max, but only isVirtualGiftCard is passed
   * on to getGiftCardPrice.
   */
  isGiftCardProduct?: boolean;
  isVirtualGiftCard?: boolean;
  productGiftCardsContent?: GiftCardSettings;
  priceStyles?: StyleProp<TextStyle>;
  originalPriceStyles?: StyleProp<TextStyle>;
  salePriceStyles?: StyleProp<TextStyle>;
}

interface AmountProps {
  from: Currency | undefined;
  to?: Currency;
  style: StyleProp<TextStyle>;
  /**
   * Marks an amount as the earlier price, which adds the props that readPrices gives for its text.
   */
  isFormer?: boolean;
}

/** One amount, or a range when there is a second one that differs. */
function Amount({ from, to, style, isFormer }: AmountProps) {
  // The values are objects, so they are compared with equals and not by reference. From 50 to 50
  // gives one amount and from 50 to 80 a range; when one end is missing, the other is shown alone.
  const isRange = from && to && !from.value.equals(to.value);
  const text = isRange ? formatRange(from, to) : formatMoney(from ?? to);
  return (
    <Text {...(isFormer && readPrices(text))} style={style}>
      {text}
    </Text>
  );
}

/** A product's price by its price type. Where only some items are reduced it gives two sibling texts. */
export const ProductItemPrices = memo(function ProductItemPrices(props: ProductItemPricesProps) {
  const { price, originalPrice, originalPriceMax, customPrice, priceType } = props;
  // The caller's styles come last in each pair and so override the defaults.
  const regular = [styles.productPrice, props.priceStyles];
  const struck = [styles.productOriginalPrice, props.originalPriceStyles];
  const sale = [styles.productSalePrice, props.salePriceStyles];

  // A missing custom price can arrive as the text "undefined".
  if (customPrice?.trim() && Number.isFinite(Number(customPrice))) {
    // The trim above matters because Number('') is 0: a blank text would otherwise show as a price
    // of zero. "undefined" turns into NaN and is skipped too, while "79.5" is shown as 79.5.
    return <Amount from={makeCurrency({ value: Number(customPrice) })} style={regular} />;
  }

  if (props.isGiftCardProduct || props.isVirtualGiftCard) {
    const { min, max } = getGiftCardPrice(props.isVirtualGiftCard, props.productGiftCardsContent);
    return <Amount from={makeCurrency({ value: min })} to={makeCurrency({ value: max })} style={regular} />;
  }

  switch (priceType) {
    case 'sale':
      // Both amounts are nested in one Text, so they flow as a single line, and the readPrices
      // props on the outer Text cover the pair. The space between the two elements is the visible
      // gap.
      return (
        <Text {...readPrices(formatMoney(originalPrice), formatMoney(price))} style={regular}>
          <Amount from={originalPrice} style={struck} /> <Amount from={price} style={sale} />
        </Text>
      );
    case 'sale-full':
    case 'sale-partial':
      // Both types look the same here: the original price is not struck through. JSX drops the
      // line break between the label and the amount, so any space between them has to come from
      // the translated string.
      return (
        <>
          <Amount from={originalPrice} style={regular} />
          <Text style={sale}>
            {string(keys.plp.selectColors)}
            {formatMoney(price)}
          </Text>
        </>
      );
    case 'sale-range-partial':
    case 'sale-range-full':
      // Only 'sale-range-full' strikes the original range and marks it as former. An original
      // range of 80 to 120 is crossed out there, but stays regular text for 'sale-range-partial'.
      return (
        <>
          <Amount
            from={originalPrice}
            to={originalPriceMax}
            style={priceType === 'sale-range-full' ? struck : regular}
            isFormer={priceType === 'sale-range-full'}
          />
          <Text style={sale}>
            {string(keys.plp.selectItemsFrom)}
            {formatMoney(price)}
          </Text>
        </>
      );
    case 'range':
      // A product whose highest price equals its lowest still shows a single amount, as Amount
      // compares the two.
      return <Amount from={price} to={props.maxPrice} style={regular} />;
    default:
      return <Amount from={price} style={regular} />;
  }
});

/**
 * The base for all three styles: the original price adds only the line through it, and the sale
 * price changes only the colour.
 */
const amount = {
  fontFamily: fontTextMedium,
  fontSize: textSize.label,
  lineHeight: 16,
  color: palette.textPrimary,
};

export const styles = StyleSheet.create({
  productPrice: amount,
  productOriginalPrice: { ...amount, textDecorationLine: 'line-through' },
  productSalePrice: { ...amount, color: palette.textTertiary },
});
