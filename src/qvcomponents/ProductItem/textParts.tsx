/*
 * Holds the text parts of a product card, from the variant line to the promotions. Each first
 * defers to the caller's render function, then draws from its own props, and the caller's styles
 * come after the defaults so that they win. Apart from the price, whose row is drawn regardless, a
 * part without content answers null and takes up no space.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { textSize } from '@/foundation/theme/textSize';
import { Price, type PriceProps } from '@/qvcomponents/Price';
import { ReviewIndicator, type ReviewIndicatorProps } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
import { types, weights } from '@/qvcomponents/theme/theme';
import type { ProductReview } from './types';

export interface ProductItemVariantProps {
  variantText?: string;
  variantTextStyle?: StyleProp<TextStyle>;
  renderVariantText?: () => ReactNode;
}

export function ProductItemVariant({
  variantText,
  variantTextStyle,
  renderVariantText,
}: ProductItemVariantProps) {
  if (renderVariantText) return renderVariantText();
  return variantText ? <Text style={[styles.small, variantTextStyle]}>{variantText}</Text> : null;
}

export interface ProductItemBrandProps {
  brand?: string;
  brandStyle?: StyleProp<TextStyle>;
  renderBrand?: () => ReactNode;
}

export function ProductItemBrand({ brand, brandStyle, renderBrand }: ProductItemBrandProps) {
  if (renderBrand) return renderBrand();
  // Upper-cased in the string itself, so a caller's textTransform cannot bring back the original
  // letters.
  return brand ? <Text style={[types.caption, brandStyle]}>{brand.toUpperCase()}</Text> : null;
}

export interface ProductItemTitleProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  renderTitle?: () => ReactNode;
}

export function ProductItemTitle({ title, titleStyle, renderTitle }: ProductItemTitleProps) {
  if (renderTitle) return renderTitle();
  return title ? <Text style={[types.regular, weights.medium, titleStyle]}>{title}</Text> : null;
}

/**
 * The order of the two prices is left out because the card fixes it: the original price comes
 * first.
 */
export interface ProductItemPriceProps extends Omit<PriceProps, 'originalPriceFirst'> {
  renderPrice?: () => ReactNode;
}

/**
 * The sale style is laid over the price style only when Price finds a reduction, so an ordinary
 * price never gets its margin or the caller's sale look.
 */
export function ProductItemPrice(props: ProductItemPriceProps) {
  if (props.renderPrice) return props.renderPrice();
  return (
    <View style={styles.priceRow}>
      <Price
        originalPriceFirst
        price={props.price}
        originalPrice={props.originalPrice}
        originalPriceStyle={[types.small, weights.regular, styles.listPrice, props.originalPriceStyle]}
        priceStyle={[types.small, weights.medium, props.priceStyle]}
        salePriceStyle={[types.small, weights.medium, styles.salePrice, props.salePriceStyle]}
      />
    </View>
  );
}

export interface ProductItemReviewsProps {
  review?: ProductReview;
  reviewValue?: number;
  reviewCount?: number;
  /**
   * Hides only the number in brackets; the stars remain.
   */
  showReviewCount?: boolean;
  reviewIndicatorProps?: ReviewIndicatorProps;
  reviewStyle?: StyleProp<ViewStyle>;
  reviewCountStyle?: StyleProp<TextStyle>;
  renderReviews?: () => ReactNode;
}

export function ProductItemReviews({ review, showReviewCount = true, ...props }: ProductItemReviewsProps) {
  if (props.renderReviews) return props.renderReviews();

  // The loose props count only when the review has neither a summary nor statistics. A summary
  // without a rating does not fall through to reviewValue.
  const fallback = review?.summary ??
    review?.statistics ?? { averageRating: props.reviewValue, reviewCount: props.reviewCount };
  // Uses || so that a zero gives way as well as a missing value: with statistics of 0 and a
  // summary of 4.2, the rating is 4.2. The count is chosen separately in the same way, so the two
  // may come from different sources.
  const rating = review?.statistics?.averageRating || fallback.averageRating;
  const count = review?.statistics?.reviewCount || fallback.reviewCount;
  // A rating of zero counts as no reviews, so no row of empty stars appears.
  if (!rating) return null;

  return (
    <View style={[styles.reviewRow, props.reviewStyle]}>
      <ReviewIndicator value={rating} {...props.reviewIndicatorProps} />
      {showReviewCount && count ? (
        <Text style={[styles.small, props.reviewCountStyle]}>({count})</Text>
      ) : null}
    </View>
  );
}

export interface ProductItemPromosProps {
  promotions?: string[];
  promos?: string[];
  promoStyle?: StyleProp<TextStyle>;
  promoContainerStyle?: StyleProp<ViewStyle>;
  renderPromos?: () => ReactNode;
}

export function ProductItemPromos({
  promotions,
  promos,
  promoStyle,
  promoContainerStyle,
  renderPromos,
}: ProductItemPromosProps) {
  if (renderPromos) return renderPromos();
  // An empty promotions list gives way to promos, just as a missing one does. The position serves
  // as the key because two lines may carry the same text.
  const lines = (promotions?.length ? promotions : promos)?.map((text, place) => ({ text, place }));
  if (!lines?.length) return null;

  return (
    <View style={promoContainerStyle}>
      {lines.map(({ text, place }) => (
        <Text key={place} style={[types.caption, weights.light, styles.promo, promoStyle]}>
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: textSize.label },
  priceRow: { flexDirection: 'row', alignItems: 'flex-end' },
  listPrice: { color: '#ccc' },
  salePrice: { marginLeft: 7 },
  reviewRow: { flexDirection: 'row', alignItems: 'center' },
  promo: { fontStyle: 'italic' },
});
