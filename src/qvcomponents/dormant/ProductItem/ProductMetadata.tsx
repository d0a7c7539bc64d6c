/*
 * Stacks a product's brand, title, price and rating in one block, leaving out a brand or title
 * that is empty. The price is handed to `Price` with the original price first, and each style from
 * the caller is laid over the default one.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Price, type PriceProps } from '@/qvcomponents/Price';
import type { ProductReview } from '@/qvcomponents/ProductItem/types';
import { ReviewIndicator, type ReviewIndicatorProps } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';

/**
 * `originalPriceFirst` is taken out because the component sets it itself.
 */
interface ProductMetadataProps extends Omit<PriceProps, 'originalPriceFirst'> {
  brand?: string;
  title?: string;
  /**
   * Undefined hides the rating row, while null keeps it, with an indicator that has no average and
   * no count beside it.
   */
  review?: ProductReview | null;
  reviewIndicatorProps?: ReviewIndicatorProps;
  style?: StyleProp<ViewStyle>;
  brandStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  reviewCountStyle?: StyleProp<TextStyle>;
}

/** Brand, title, price and rating, for a product page. */
export const ProductMetadata = memo(function ProductMetadata({
  brand,
  title,
  price,
  originalPrice,
  review,
  ...props
}: ProductMetadataProps) {
  // The fallback object lets a null review, or one without statistics, yield two undefined values
  // instead of throwing. A count of 0 is still shown, as "(0)".
  const { averageRating, reviewCount } = review?.statistics ?? {};
  return (
    <View style={props.style}>
      {brand ? <Text style={[styles.line, props.brandStyle]}>{brand}</Text> : null}
      {title ? <Text style={[styles.line, props.titleStyle]}>{title}</Text> : null}
      <Price
        originalPriceFirst
        price={price}
        originalPrice={originalPrice}
        originalPriceStyle={[styles.line, styles.listPrice, props.originalPriceStyle]}
        priceStyle={[styles.line, props.priceStyle]}
        salePriceStyle={[styles.salePrice, props.salePriceStyle]}
      />
      {review !== undefined && (
        <View style={styles.rating}>
          <ReviewIndicator value={averageRating} {...props.reviewIndicatorProps} />
          {reviewCount !== undefined && (
            <Text style={[styles.count, props.reviewCountStyle]}>({reviewCount})</Text>
          )}
        </View>
      )}
    </View>
  );
});

/**
 * `listPrice` has its margin on the right because the original price comes before the sale price.
 */
const styles = StyleSheet.create({
  line: { lineHeight: 25 },
  listPrice: { marginRight: 10 },
  salePrice: { color: 'red' },
  rating: { flexDirection: 'row', alignItems: 'center' },
  count: { fontSize: 14, marginLeft: 5 },
});
