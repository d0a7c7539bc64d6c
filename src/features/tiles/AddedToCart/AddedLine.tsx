/*
 * Draws the bag line that was just added: its picture, a title of at most two lines, the price and
 * a list of details. The line comes in as a prop, while its product is looked up by id in the cart
 * details of the store. Both go to getCartItemDetails, whose texts fill the rows under the price.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import { getCartItemDetails } from '@/commerce/cart/lineDetails';
import type { CartItem } from '@/commerce/records/cart';
import { styles as priceStyles } from '@/features/tiles/ProductItemPrices/ProductItemPrices';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { Price, readPriceAs } from '@/qvcomponents/Price';
import { useAppSelector } from '@/state/hooks';
import { getCartProductDetails } from '@/state/selectors/cart';

export function AddedLine({ item }: { item: CartItem }) {
  // Gives undefined when the store has no cart details yet or none with this product id. The row
  // is still drawn then, and getCartItemDetails is called without a product.
  const product = useAppSelector((state) =>
    getCartProductDetails(state)?.find(({ id }) => id === item.productId),
  );
  // Each detail text is also its React key, so the details of one line have to differ from each
  // other.
  return (
    <View style={styles.row}>
      <Image
        source={getCartVariantImage(item)}
        contentFit="contain"
        contentPosition="left"
        style={styles.image}
      />
      <View style={styles.column}>
        <Text numberOfLines={2} style={styles.title}>
          {item.title}
        </Text>
        <Text {...readPriceAs(item)} style={priceStyles.productPrice}>
          <Price
            price={item.price}
            originalPrice={item.originalPrice}
            originalPriceFirst
            salePriceStyle={priceStyles.productSalePrice}
          />
        </Text>
        {getCartItemDetails(item, product).map((detail) => (
          <Text key={detail} style={styles.detail}>
            {detail}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * With flex: 1 the column takes the width that the 86-point image and the gap leave, so a long
 * title wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 20 },
  image: { width: 86, height: 86 },
  column: { flex: 1, gap: 4 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.name,
    lineHeight: 21,
    color: palette.textPrimary,
  },
  detail: { fontFamily: fontText, fontSize: textSize.label, lineHeight: 16, color: palette.textSecondary },
});
