import { StyleSheet, Text, View } from 'react-native';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import { getCartItemOptionsDetail } from '@/commerce/cart/lineDetails';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { isLowStock } from '@/features/bag/CartItem/lineRules';
import { GiftBoxingMessage } from '@/features/bag/GiftBoxing/GiftBoxingMessage';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { Price, type PriceProps } from '@/qvcomponents/Price';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';

const texts = keys.cartItemDetails;

interface CartShortInfoProps {
  item: CartItem;
  itemDetails?: NormalizedProduct;
}

const Detail = ({ children }: { children: string }) => <Text style={checkoutStyles.small}>{children}</Text>;

function PriceRow({ label = string(texts.itemTotal), ...prices }: PriceProps & { label?: string }) {
  if (!prices.price) return null;
  return (
    <Text style={checkoutStyles.small}>
      {label}
      <Price {...prices} originalPriceFirst originalPriceStyle={styles.former} salePriceStyle={styles.sale} />
    </Text>
  );
}

function GiftCardDetails({ item }: CartShortInfoProps) {
  return (
    <>
      {!!item.c_giftFrom && <Detail>{string(texts.from, { value: item.c_giftFrom })}</Detail>}
      {!!item.c_giftRecipientEmail && (
        <Detail>{string(texts.recipient, { value: item.c_giftRecipientEmail })}</Detail>
      )}
      {!!item.c_gcPrice && <PriceRow price={makeCurrency({ value: item.c_gcPrice })} />}
    </>
  );
}

function ProductDetails({ item, itemDetails }: CartShortInfoProps) {
  const goesByCourier =
    featureEnabled(Features.SDD) &&
    (item.c_sameDayDelivery || item.c_nextDayDelivery) &&
    !item.c_isMonogramProduct;

  return (
    <>
      {[...getCartItemOptionsDetail(itemDetails), `#${item.handle}`].map((detail) => (
        <Detail key={detail}>{detail}</Detail>
      ))}
      {isLowStock(item, itemDetails) && (
        <Text style={[checkoutStyles.small, styles.lowStock]}>{string(keys.cart.lowStock)}</Text>
      )}
      <PriceRow label={string(texts.price)} price={item.unitPrice} originalPrice={item.unitOriginalPrice} />
      <Detail>{string(texts.quantity, { value: item.quantity })}</Detail>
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

function LineDetails(props: CartShortInfoProps) {
  if (props.item.c_isDonationProduct) return <PriceRow price={props.item.price} />;
  return props.item.c_isVirtualGiftCard ? <GiftCardDetails {...props} /> : <ProductDetails {...props} />;
}

/** One line of the bag, as checkout lists it. */
export function CartShortInfo({ item, itemDetails }: CartShortInfoProps) {
  return (
    <View style={styles.line}>
      <Image source={getCartVariantImage(item)} contentFit="cover" style={styles.image} />
      <View style={styles.texts}>
        {!!item.brand && <Text style={styles.brand}>{item.brand}</Text>}
        <Text style={styles.title}>{item.title}</Text>
        <LineDetails item={item} itemDetails={itemDetails} />
        {item.c_hasGiftBox && <GiftBoxingMessage boxesCount={item.quantity} />}
      </View>
    </View>
  );
}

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
