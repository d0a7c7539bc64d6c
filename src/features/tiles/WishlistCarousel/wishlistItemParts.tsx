/*
 * Supplies the pieces of a wishlist item that depend on its state: whether it can go to the bag,
 * its image and its price. Withdrawn items keep a picture that cannot be pressed and show a text
 * in place of the price. An item whose product is absent is not refused by canGoToBag; it gets the
 * placeholder image and no price.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { getGiftCardType } from '@/commerce/productLists/listItems';
import { getCustomerProductListItemImageURI } from '@/commerce/products/getCustomerProductListItemImageURI';
import type { ProductListItem } from '@/commerce/records/productList';
import { ProductItemPrices } from '@/features/tiles/ProductItemPrices/ProductItemPrices';
import { imgQueryParams, qmDfRvSqLifImageQueryRatio } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';

/** Furniture is sold by an advisor. */
export const canGoToBag = ({ product, isWithdrawn }: ProductListItem): boolean =>
  !(isWithdrawn || product?.c_whiteGloveRequired || product?.isHomeFurniture);

interface ImageProps {
  item: ProductListItem;
  width: number;
  onPress: () => void;
}

export function WishlistItemImage({ item: { product, isWithdrawn }, width, onPress }: ImageProps) {
  // Stays undefined without a product, which leads to the placeholder below. The height is worked
  // out from the width, so both pictures take up the same space.
  const uri = product && getCustomerProductListItemImageURI(product, imgQueryParams.lifestyle);
  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.wishlistProductImage)}
      accessibilityHint={product?.title}
      disabled={isWithdrawn}
      onPress={onPress}
    >
      <Image
        source={uri ? { uri } : assetsImages.imagePlaceholder2}
        contentFit="contain"
        style={[styles.image, { width, height: width * qmDfRvSqLifImageQueryRatio }]}
      />
    </Pressable>
  );
}

export function WishlistItemPrice({
  item,
  textStyle,
}: {
  item: ProductListItem;
  /**
   * Applies to the current, original and sale prices alike, but not to the withdrawn text, which
   * has a style of its own.
   */
  textStyle?: StyleProp<TextStyle>;
}) {
  const { product, isWithdrawn } = item;
  // Read before the early returns, since a hook has to run on every render.
  const giftCards = useAppSelector((state) => getProductContentSelector(state)?.giftCards);
  // Comes before the product check, so a withdrawn item shows its text even when it has no
  // product.
  if (isWithdrawn) return <Text style={styles.withdrawn}>{string(keys.wishlist.withdrawn)}</Text>;
  if (!product) return null;

  // The gift card props are spread first, so the explicit ones below win over any of the same
  // name. A custom price of 150 is passed as '150', and a missing one stays undefined.
  return (
    <ProductItemPrices
      {...getGiftCardType(item)}
      price={product.price}
      maxPrice={product.price}
      customPrice={item.c_customPrice?.toString()}
      priceType={product.priceType}
      originalPrice={product.originalPrice}
      originalPriceMax={product.originalPriceMax}
      productGiftCardsContent={giftCards}
      priceStyles={textStyle}
      originalPriceStyles={textStyle}
      salePriceStyles={textStyle}
    />
  );
}

const styles = StyleSheet.create({
  image: { backgroundColor: palette.imageBackground },
  withdrawn: fontStyle('small', { color: palette.textSecondary }),
});
