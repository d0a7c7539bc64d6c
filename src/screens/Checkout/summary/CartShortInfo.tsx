/*
 * Draws one bag line: image, brand if there is one, title and then details that depend on the kind
 * of line. Intangible lines go to AmountDetails, the others to ProductDetails, and both are built
 * from the same small text and price rows. Redrawing is decided by isDrawnAlike, so a newly
 * displayed field has to be covered by that comparison or its changes may not reach the screen.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import { getCartItemOptionsDetail } from '@/commerce/cart/lineDetails';
import { rulesOf } from '@/commerce/cart/lineKinds';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { isDrawnAlike } from '@/features/bag/CartItem/isDrawnAlike';
import { LowStock } from '@/features/bag/CartItem/LowStock';
import type { PickUpNotes } from '@/features/bag/CartItem/usePickUpNotes';
import { GiftBoxingMessage } from '@/features/bag/GiftBoxing/GiftBoxingMessage';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { FlowingText } from '@/platform/text/FlowingText';
import { Price, type PriceProps, readPriceAs } from '@/qvcomponents/Price';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { fastestKind } from '@/screens/Checkout/delivery/deliveryRules';

const texts = keys.cartItemDetails;

/**
 * Picked from the hook's own result type, so the prop follows it if that type changes. LowStock
 * receives it through the props spread.
 */
interface CartShortInfoProps extends Pick<PickUpNotes, 'isLowInStore'> {
  item: CartItem;
  /**
   * May be undefined, and getCartItemOptionsDetail is called with it all the same, so that
   * function has to cope with a missing product.
   */
  itemDetails?: NormalizedProduct;
}

const Detail = ({ children }: { children: string }) => <Text style={checkoutStyles.small}>{children}</Text>;

/**
 * The label is split off so that what remains can be passed on to Price as it is. Without a label
 * the row reads as the item total.
 */
function PriceRow({ label = string(texts.itemTotal), ...prices }: PriceProps & { label?: string }) {
  // A falsy price removes the whole row, label included, so callers need not check first.
  if (!prices.price) return null;
  return (
    <Text {...readPriceAs(prices, label)} style={checkoutStyles.small}>
      {label}
      <Price {...prices} originalPriceFirst originalPriceStyle={styles.former} salePriceStyle={styles.sale} />
    </Text>
  );
}

const Quantity = ({ item }: Pick<CartShortInfoProps, 'item'>) => (
  <Detail>{string(texts.quantity, { value: item.quantity })}</Detail>
);

/** What there is to say of an e-gift card or a donation. */
function AmountDetails({ item }: Pick<CartShortInfoProps, 'item'>) {
  // The double negation matters: a bare empty string would itself be rendered, and React Native
  // does not allow text outside a Text. Quantity appears from 2 upwards, so a single gift card
  // shows no quantity row, whereas ProductDetails shows it even for 1.
  return (
    <>
      {!!item.c_giftFrom && <Detail>{string(texts.from, { value: item.c_giftFrom })}</Detail>}
      {!!item.c_giftRecipientEmail && (
        <Detail>{string(texts.recipient, { value: item.c_giftRecipientEmail })}</Detail>
      )}
      {item.quantity > 1 && <Quantity item={item} />}
      <PriceRow price={item.price} />
    </>
  );
}

function ProductDetails(props: CartShortInfoProps) {
  const { item, itemDetails } = props;
  // With the feature off, fastestKind is not consulted and the courier row stays away. With it on,
  // any kind but 'excluded' shows the row, and c_nextDayDelivery then picks between the two
  // wordings.
  const goesByCourier = featureEnabled(Features.SDD) && fastestKind(item) !== 'excluded';

  // The handle closes the list of options, so it is shown even if there are none. Of the two price
  // rows, the first takes the unit prices under its own label, and the second takes the line's
  // prices under the default item total label.
  return (
    <>
      {[...getCartItemOptionsDetail(itemDetails), `#${item.handle}`].map((detail) => (
        <Detail key={detail}>{detail}</Detail>
      ))}
      <LowStock {...props} style={[checkoutStyles.small, styles.lowStock]} />
      <PriceRow label={string(texts.price)} price={item.unitPrice} originalPrice={item.unitOriginalPrice} />
      <Quantity item={item} />
      <PriceRow price={item.price} originalPrice={item.originalPrice} />
      {goesByCourier && (
        <View style={styles.courier}>
          <Image source={assetsImages.time} contentFit="contain" style={styles.clock} />
          <Detail>{string(item.c_nextDayDelivery ? texts.nddEligible : texts.sddEligible)}</Detail>
        </View>
      )}
    </>
  );
}

/** One line of the bag, as checkout lists it. */
export const CartShortInfo = memo(function CartShortInfo(props: CartShortInfoProps) {
  const { item } = props;
  return (
    <View style={styles.line}>
      <Image source={getCartVariantImage(item)} contentFit="cover" style={styles.image} />
      <View style={styles.texts}>
        {!!item.brand && <Text style={styles.brand}>{item.brand}</Text>}
        <FlowingText style={styles.title}>{item.title}</FlowingText>
        {rulesOf(item).isIntangible ? <AmountDetails item={item} /> : <ProductDetails {...props} />}
        {item.c_hasGiftBox && <GiftBoxingMessage boxesCount={item.quantity} />}
      </View>
    </View>
  );
}, isDrawnAlike);

/**
 * The image keeps a fixed 112 by 140 box, which "cover" fills by cropping. The texts take the
 * remaining width, so a long title wraps beside the image.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    gap: 16,
    paddingBottom: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderTertiary,
  },
  image: { width: 112, height: 140, backgroundColor: palette.imageBackground },
  texts: { flex: 1 },
  brand: fontStyle('small', { color: palette.textSecondary }),
  title: fontStyle('large', {
    fontSize: textSize.name,
    lineHeight: 21,
    letterSpacing: 0.2,
    marginTop: 2,
    marginBottom: 6,
  }),
  former: { color: palette.textSecondary },
  sale: { color: palette.iconError },
  lowStock: { color: palette.textError },
  courier: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6 },
  clock: { width: 12, height: 12 },
});
