/*
 * Lists products handed in by the caller and adds to each one the quantity found in the bag. The
 * product records supply the pictures, texts and price; every row selects its own sum from the
 * cart state, so a change to the cart can update a row without new props.
 */
import { compact } from 'es-toolkit/array/compact';
import { sumBy } from 'es-toolkit/math/sumBy';
import { StyleSheet, Text, View } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { FindStoreAvailableRouteData } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { useAppSelector } from '@/state/hooks';
import { getCartItems } from '@/state/selectors/cart';

function AvailableProduct({ product, isLast }: { product: NormalizedProduct; isLast: boolean }) {
  const { id, images, title, c_colorname: color, handle, price } = product;
  // Missing or empty sizes are dropped before joining: 32 and 30 give "32 / 30", 32 alone gives
  // "32" with no stray slash, and neither gives an empty string, which hides the size line.
  const size = compact([product.c_primarysize, product.c_secondarysize]).join(' / ');
  // A product's record knows no quantity; the bag does.
  const quantity = useAppSelector((state) =>
    sumBy(getCartItems(state), (line) =>
      line.productId === id && !line.c_isMonogramProduct ? line.quantity : 0,
    ),
  );

  // Bag lines of 2 and 1 for this product plus a monogrammed line of 1 add up to 3, since
  // monogrammed lines count as 0. A sum of 0 is shown as 1. The double negation turns an empty
  // colour or size into false, because React Native does not accept bare strings outside Text.
  return (
    <View role="listitem" style={[styles.row, isLast && styles.lastRow]}>
      <View>
        {images?.map(({ uri }) => (
          <Image key={uri} source={{ uri }} style={styles.image} />
        ))}
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {!!color && <Text style={styles.text}>{string(keys.cart.color, { value: color })}</Text>}
        {!!size && <Text style={styles.text}>{string(keys.cart.size, { value: size })}</Text>}
        <Text style={styles.text}>#{handle}</Text>
        <View style={styles.foot}>
          <Text style={styles.text}>{string(keys.cart.quantity, { value: quantity || 1 })}</Text>
          <Text style={styles.price}>{getStringPrice(price)}</Text>
        </View>
      </View>
    </View>
  );
}

/** The items of the bag that one store has. */
export function FindStoreAvailableComponent({ products }: FindStoreAvailableRouteData) {
  // The last row is found by object identity, which works because both sides come from the same
  // array. With no products, at(-1) is undefined and no row is made. Ids serve as keys, so they
  // have to be unique within the list.
  return (
    <View role="list" style={styles.list}>
      {products.map((product) => (
        <AvailableProduct key={product.id} product={product} isLast={product === products.at(-1)} />
      ))}
    </View>
  );
}

/**
 * Rows carry a top border and the last one adds a bottom border, so three rows show four lines
 * with none doubled. The automatic top margin on foot pushes quantity and price to the bottom of
 * the text column when the picture is taller than the texts.
 */
const styles = StyleSheet.create({
  list: { margin: 20 },
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  lastRow: { borderBottomWidth: 1 },
  image: { width: 112, height: 140, backgroundColor: palette.imageBackground },
  texts: { flex: 1, gap: 6 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.body,
    lineHeight: 19,
    color: palette.textPrimary,
  },
  text: fontStyle('small', { color: palette.textSecondary }),
  price: fontStyle('base'),
  foot: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginTop: 'auto' },
});
