/*
 * Shows one line of a past order with its picture, name, colour, size, quantity and price. The
 * picture and the name can open the product's page, and a button for writing a review appears when
 * the order's status allows it. Price and quantity are worked out from the raw line before
 * anything is drawn, and a line with nothing left of it is hidden unless the caller asks for it.
 */
import { Decimal } from 'decimal.js';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
import { getProductVariantImage } from '@/commerce/products/getProductVariantImage';
import type { OrderDetailLine } from '@/commerce/wire/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { GiftBoxingMessage } from '@/features/bag/GiftBoxing/GiftBoxingMessage';
import { readOrderAmount } from '@/features/orders/orderTexts';
import { useOpenOrderedProduct } from '@/features/orders/useOpenOrderedProduct';
import { useWriteReview } from '@/features/reviews/useWriteReview';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { FlowingText } from '@/platform/text/FlowingText';

/**
 * The value that marks an item without a colour; it is compared exactly, and the colour text is
 * then left out.
 */
const NO_COLOR = 'NO COLOR';
/**
 * Typed as plain strings so that includes accepts whatever status the caller passes.
 */
const REVIEWABLE: string[] = [ORDER_STATUSES.SHIPPED, ORDER_STATUSES.RELEASED, ORDER_STATUSES.BACKORDERED];

interface ProductShortInfoProps {
  product: OrderDetailLine;
  /** The picture and the name open the product's page. */
  clickable?: boolean;
  /**
   * Without a status the review button does not appear.
   */
  orderStatus?: string;
  /** Shows the line even when nothing of it is left. */
  showCancelled?: boolean;
}

/**
 * Price times quantity, less the promotion: 10 × 2 - 5 = 15. A missing quantity counts as one,
 * while 0 stays 0 and an unreadable one becomes 0. A negative promotion is raised to 0, so it
 * cannot increase the price. The result is undefined when the price cannot be read.
 */
const linePrice = ({ price, quantity, totalLinePromo }: OrderDetailLine) =>
  readOrderAmount(price || 0)
    ?.times(Number(quantity ?? 1) || 0)
    .minus(Decimal.max(readOrderAmount(totalLinePromo) ?? 0, 0));

interface LinkProps {
  label: string;
  hint?: string;
  /**
   * Leaving this out turns the link into its bare contents.
   */
  onPress?: () => void;
  children: ReactNode;
}

/**
 * Without a handler there is no wrapper, so nothing is announced as a button and the contents keep
 * their own layout.
 */
function Link({ label, hint, onPress, children }: LinkProps) {
  if (!onPress) return children;
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={hint}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {children}
    </Pressable>
  );
}

/** One line of a past order. */
export function ProductShortInfo({
  product,
  clickable,
  orderStatus = '',
  showCancelled,
}: ProductShortInfoProps) {
  const goToPDP = useOpenOrderedProduct();
  // The result may be empty, and the review button is then not drawn. Both hooks have to stay
  // above the early return below.
  const writeReview = useWriteReview();
  const { skuId = '', imgLink, itemColor, itemSize } = product;
  // A missing or unreadable quantity becomes 0, which hides the line by default. The same number
  // is shown as the quantity and gives the count of gift boxes.
  const quantity = Number(product.quantity) || 0;
  // A price of zero is still drawn, because a Decimal object is truthy whatever its value; only an
  // undefined price is left out.
  const price = linePrice(product);
  if (!quantity && !showCancelled) return null;

  // One handler serves both the picture and the name, so they open the same page.
  const onPress = clickable ? () => goToPDP(skuId) : undefined;

  return (
    <View style={styles.line}>
      <View style={styles.columns}>
        {!!imgLink && (
          <Link
            label={string(keys.accessibilityLabels.orderProductImage)}
            hint={product.description}
            onPress={onPress}
          >
            <Image source={getProductVariantImage(imgLink)} contentFit="cover" style={styles.image} />
          </Link>
        )}
        <View style={styles.details}>
          <Link
            label={string(keys.accessibilityLabels.orderProductTitle)}
            hint={product.description}
            onPress={onPress}
          >
            <FlowingText style={styles.name}>{product.description}</FlowingText>
          </Link>
          {!!itemColor && itemColor !== NO_COLOR && (
            <Text style={styles.text}>{string(keys.cart.color, { value: itemColor })}</Text>
          )}
          {!!itemSize && <Text style={styles.text}>{string(keys.cart.size, { value: itemSize })}</Text>}
          <Text style={styles.text}>{`#${skuId}`}</Text>
          {!!product.giftWrap?.length && (
            <GiftBoxingMessage boxesCount={quantity} containerStyles={styles.gift} />
          )}
          <View style={styles.amounts}>
            <Text style={styles.text}>{string(keys.cart.quantity, { value: quantity })}</Text>
            {price && <Text style={styles.text}>{getStringPrice({ value: price })}</Text>}
          </View>
        </View>
      </View>
      {REVIEWABLE.includes(orderStatus) && writeReview && (
        <CTAButton
          text={string(keys.order.leaveReview)}
          handleOnPress={() => writeReview(skuId)}
          style={styles.review}
        />
      )}
    </View>
  );
}

/**
 * The automatic top margin of the amounts pushes them to the bottom of the column, level with the
 * picture's lower edge when the texts are short. The review button's radius of 16 is half its
 * minimum height of 32, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  line: { paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  columns: { flexDirection: 'row', gap: 16 },
  image: { width: 115, height: 130, backgroundColor: palette.imageBackground },
  details: { flex: 1 },
  name: fontStyle('large', { marginBottom: 6, fontSize: textSize.name, lineHeight: 22 }),
  text: fontStyle('small', { fontSize: textSize.body, lineHeight: 20 }),
  gift: { marginTop: 7, marginBottom: 15 },
  amounts: { marginTop: 'auto', flexDirection: 'row', justifyContent: 'space-between' },
  review: { minHeight: 32, minWidth: 150, marginTop: 20, alignSelf: 'flex-start', borderRadius: 16 },
  pressed: { opacity: 0.7 },
});
