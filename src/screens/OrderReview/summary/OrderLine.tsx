/*
 * Draws one line of a placed order, with everything it shows taken from the line it is given. The
 * picture and the title are two buttons to the same product page, and color, size and the gift box
 * appear only when the line has them. The price is the original one, the same figure that
 * getPriceItems adds up for the subtotal, so a reduction shows up among the totals and not here.
 */
import { Pressable, type PressableStateCallbackType, StyleSheet, Text, View } from 'react-native';
import { getProductVariantImage } from '@/commerce/products/getProductVariantImage';
import type { PlacedOrderItem } from '@/commerce/records/order';
import { GiftBoxingMessage } from '@/features/bag/GiftBoxing/GiftBoxingMessage';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { FlowingText } from '@/platform/text/FlowingText';
import { Price } from '@/qvcomponents/Price';
import { sectionStyles } from '@/screens/OrderReview/sectionStyles';

const { orderProductImage, orderProductTitle } = keys.accessibilityLabels;

/**
 * Pressable calls this with its press state, and a result of false adds no style. The styles are
 * declared further down, which works because they are read at render time, after the module has
 * loaded.
 */
const dimWhenPressed = ({ pressed }: PressableStateCallbackType) => pressed && styles.pressed;

export function OrderLine({ line }: { line: PlacedOrderItem }) {
  const { open } = useNavigator();
  // The default covers a missing quantity only, and a zero would be kept. The gift box count and
  // the quantity text both use it, so they agree.
  const { productId, color, size, quantity = 1, designUrl } = line;
  // A design's own picture goes before the variant's and is used by its address as it is. A line
  // with neither passes an empty string on to getProductVariantImage.
  const picture = designUrl ? { uri: designUrl } : getProductVariantImage(line.imageUrl ?? '');

  // The destination is a list of arguments, hence the spread into open.
  const goToPDP = () => open(...toProduct(productId));

  return (
    <View style={styles.line}>
      <Pressable
        role="button"
        aria-label={string(orderProductImage)}
        accessibilityHint={line.title}
        onPress={goToPDP}
        style={dimWhenPressed}
      >
        <Image source={picture} contentFit="cover" style={styles.image} />
      </Pressable>
      <View style={styles.details}>
        <Pressable
          role="button"
          aria-label={`${string(orderProductTitle)}: ${line.title}`}
          onPress={goToPDP}
          style={dimWhenPressed}
        >
          <FlowingText style={styles.name}>{line.title}</FlowingText>
        </Pressable>
        {!!color && <Text style={sectionStyles.text}>{string(keys.cart.color, { value: color })}</Text>}
        {!!size && <Text style={sectionStyles.text}>{string(keys.cart.size, { value: size })}</Text>}
        <Text style={[sectionStyles.text, styles.number]}>{`#${productId}`}</Text>
        {line.c_hasGiftBox && <GiftBoxingMessage boxesCount={quantity} containerStyles={styles.giftBox} />}
        <View style={styles.amounts}>
          <Text style={sectionStyles.text}>{string(keys.cart.quantity, { value: quantity })}</Text>
          <Price price={line.originalPrice} priceStyle={sectionStyles.emphasis} />
        </View>
      </View>
    </View>
  );
}

/**
 * The automatic top margin of the amounts pushes them to the foot of the details, level with the
 * bottom of the 140 high picture when the texts are short. When the texts are taller, the padding
 * of 8 still keeps them apart.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: palette.dividerPrimary,
  },
  image: { width: 112, height: 140, backgroundColor: palette.imageBackground },
  details: { flex: 1 },
  name: fontStyle('large', { marginBottom: 6, fontSize: textSize.name, lineHeight: 22 }),
  number: { color: palette.textSecondary },
  giftBox: { marginTop: 6 },
  amounts: { marginTop: 'auto', paddingTop: 8, flexDirection: 'row', justifyContent: 'space-between' },
  pressed: { opacity: 0.7 },
});
