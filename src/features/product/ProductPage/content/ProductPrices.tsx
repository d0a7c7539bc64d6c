/*
 * Writes a product's price line: a regular price or range, and a sale price beside it where the
 * price type asks for one. The price type is first mapped to a small neutral description of the
 * line, which the component then formats, so the markup knows nothing of the separate types.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ProductPrice } from '@/commerce/records/product';
import { readPrices } from '@/foundation/money/readPrices';
import type { Currency } from '@/foundation/money/types';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { formatMoney, formatRange } from '@/qvcomponents/formatMoney';

interface PriceLine {
  /** One price, or the two ends of a range. */
  regular: [from?: Currency, to?: Currency];
  isStruck?: boolean;
  /**
   * Its presence alone adds the second text. A label marks a sale price that holds for part of the
   * choice.
   */
  sale?: { label?: string; price?: Currency };
}

function getPriceLine({
  priceType,
  price,
  maxPrice,
  originalPrice,
  originalPriceMax,
}: ProductPrice): PriceLine {
  switch (priceType) {
    case 'sale':
      return { regular: [originalPrice], isStruck: true, sale: { price } };
    case 'sale-partial':
      // The regular price is not struck here, unlike in a full sale, and the label says that the
      // lower price depends on the color.
      return { regular: [originalPrice], sale: { label: 'Select colors ', price } };
    case 'range':
      // Without a maxPrice the second end is undefined, and the range is written as a single
      // price.
      return { regular: [price, maxPrice] };
    case 'sale-range-partial':
    case 'sale-range-full':
      // Both types share one line and differ only in the strike. With 98 to 120 and a price of 69
      // it reads "$98.00 - $120.00", then "Select items $69.00".
      return {
        regular: [originalPrice, originalPriceMax],
        isStruck: priceType === 'sale-range-full',
        sale: { label: 'Select items ', price },
      };
    default:
      // A basic, missing or unfamiliar price type shows the plain price.
      return { regular: [price] };
  }
}

interface Props {
  productData: ProductPrice;
  /** When given, its prices are shown in place of the product's. */
  selectedVariant?: ProductPrice;
  containerStyles?: StyleProp<ViewStyle>;
  priceStyles?: StyleProp<TextStyle>;
  salesStyles?: StyleProp<TextStyle>;
}

export function ProductPrices({
  productData,
  selectedVariant,
  containerStyles,
  priceStyles,
  salesStyles,
}: Props) {
  // Either price is enough to go on, so a variant with a price still shows when its product has
  // none.
  if (!productData.price && !selectedVariant?.price) return null;

  // The variant replaces the product as a whole, not field by field: a field it lacks is not
  // filled in from the product.
  const { regular, isStruck, sale } = getPriceLine(selectedVariant ?? productData);
  const regularText = formatRange(...regular);
  const saleText = formatMoney(sale?.price);

  // Color and strike alone tell a screen reader nothing, so a struck price is read as "was $75.00"
  // and an unlabelled sale price as "now $50.00". A labelled one keeps its visible text, which
  // already explains it. A condition that fails spreads false, which adds no props.
  return (
    <View style={[styles.row, containerStyles]}>
      <Text
        {...(isStruck && readPrices(regularText))}
        style={[styles.price, isStruck && styles.struck, priceStyles]}
      >
        {regularText}
      </Text>
      {sale && (
        <Text
          {...(!sale.label && readPrices(undefined, saleText))}
          style={[styles.price, styles.sale, salesStyles]}
        >
          {sale.label}
          {saleText}
        </Text>
      )}
    </View>
  );
}

/**
 * columnGap is what separates the two prices, and they wrap when the row is too narrow. The
 * caller's styles come last on each text, so they override these.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8 },
  price: { fontFamily: fontText, fontSize: textSize.base, lineHeight: 20, color: palette.textPrimary },
  struck: { textDecorationLine: 'line-through' },
  sale: { color: palette.textTertiary },
});
