/*
 * Builds a product card by handing one flat props object to a set of parts, each of which picks
 * out its own props and may draw nothing. The picture and variant text form the first block, the
 * other texts and swatches the second, and the button stands below both. The blocks stack unless
 * the card is horizontal, when they stand side by side.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  ProductItemButton,
  type ProductItemButtonProps,
  ProductItemSwatches,
  type ProductItemSwatchesProps,
} from './controlParts';
import { ProductItemImage, type ProductItemImageProps } from './ProductItemImage';
import {
  ProductItemBrand,
  type ProductItemBrandProps,
  ProductItemPrice,
  type ProductItemPriceProps,
  ProductItemPromos,
  type ProductItemPromosProps,
  ProductItemReviews,
  type ProductItemReviewsProps,
  ProductItemTitle,
  type ProductItemTitleProps,
  ProductItemVariant,
  type ProductItemVariantProps,
} from './textParts';

/**
 * All parts read the same object, so a prop name used by two parts would feed both. A new part's
 * names must not collide with these.
 */
export interface ProductItemProps
  extends ProductItemImageProps,
    ProductItemVariantProps,
    ProductItemSwatchesProps,
    ProductItemBrandProps,
    ProductItemTitleProps,
    ProductItemPriceProps,
    ProductItemReviewsProps,
    ProductItemPromosProps,
    ProductItemButtonProps {
  orientation?: 'vertical' | 'horizontal';
  /**
   * Without it the card is not announced as a button. The title labels it either way.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Drawn after the promotions. */
  extraElement?: ReactNode;
  hideImage?: boolean;
  hideVariantText?: boolean;
  hideSwatches?: boolean;
  hideBrand?: boolean;
  hideTitle?: boolean;
  hidePrice?: boolean;
  hideReviews?: boolean;
  hidePromos?: boolean;
  /**
   * Leaving this unset does not ensure a button: the part still needs both a text and a handler,
   * or renderButton.
   */
  hideButton?: boolean;
}

export function ProductItem(props: ProductItemProps) {
  const isHorizontal = props.orientation === 'horizontal';
  return (
    <Pressable
      role={props.onPress && 'button'}
      aria-label={props.title}
      onPress={props.onPress}
      style={props.style}
    >
      <View style={isHorizontal && ProductItemStyles.horizontalListContainer}>
        <View style={isHorizontal && ProductItemStyles.horizontalLeft}>
          {!props.hideImage && <ProductItemImage {...props} />}
          {!props.hideVariantText && <ProductItemVariant {...props} />}
        </View>
        <View style={[isHorizontal && ProductItemStyles.horizontalRight, props.contentStyle]}>
          {!props.hideSwatches && <ProductItemSwatches {...props} />}
          {!props.hideBrand && <ProductItemBrand {...props} />}
          {!props.hideTitle && <ProductItemTitle {...props} />}
          {!props.hidePrice && <ProductItemPrice {...props} />}
          {!props.hideReviews && <ProductItemReviews {...props} />}
          {!props.hidePromos && <ProductItemPromos {...props} />}
          {props.extraElement}
        </View>
      </View>
      {!props.hideButton && <ProductItemButton {...props} />}
    </Pressable>
  );
}

/**
 * In a horizontal card with 320 of inner width, the picture's block takes 100 and the margin 10,
 * which leaves 210 for the texts.
 */
export const ProductItemStyles = StyleSheet.create({
  horizontalListContainer: { flexDirection: 'row' },
  horizontalLeft: { width: 100 },
  horizontalRight: { flex: 1, marginLeft: 10 },
  label: { marginTop: 10 },
});
