/*
 * Draws one line of the bag from its basket record and leaves stock, quantity, promotions and
 * delivery to smaller components that get the same record. The line's kind decides where a press
 * on the picture leads, and its rules whether the quantity can be changed. The product record is
 * optional, so a line can be drawn before that is read. The row is memoised on a shallow
 * comparison of its props: a caller that passes a new function or style object at each render
 * loses the benefit.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import { isGiftWrapItem } from '@/commerce/cart/giftWrap';
import { kindOf, rulesOf } from '@/commerce/cart/lineKinds';
import type { CartItem as CartLine } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { IconButton } from '@/components/IconButton/IconButton';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { priceStyles } from '@/foundation/theme/styles/priceStyles';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { FlowingText } from '@/platform/text/FlowingText';
import { Price } from '@/qvcomponents/Price';
import { CartItemPromotions } from './CartItemPromotions';
import { DeliveryModeButtons } from './DeliveryModeButtons';
import { LineDetails } from './LineDetails';
import { LineQuantity } from './LineQuantity';
import { LineShortage } from './LineShortage';
import { getPageProductId } from './lineRules';
import { MonogramDetails } from './MonogramDetails';
import type { PickUpNotes } from './usePickUpNotes';

/**
 * The pick-up notes bring isLowInStore and storeShortage, which the row passes on without working
 * them out.
 */
export interface CartItemProps extends PickUpNotes {
  item: CartLine;
  /** The product record of the line's variant. */
  itemDetails?: NormalizedProduct;
  /**
   * Used for the choice of the line's picture, together with the line itself.
   */
  VGCImageUrl?: string;
  /**
   * Passed on to the stepper, so it plays no part in lines without one.
   */
  customerId?: string;
  /** With it, the row has a more icon. */
  onProductDetailedPress?: () => void;
  /**
   * Lays a veil over the row while the line is being removed.
   */
  removingItemLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One line of the bag. */
export const CartItem = memo(function CartItem({
  item,
  itemDetails,
  onProductDetailedPress,
  ...props
}: CartItemProps) {
  const navigator = useNavigator();
  const { openCYO } = useOpenCYOInWebView();
  // A gift wrap line gets no row. The return has to stay below the hooks, which React needs called
  // in the same order at every render.
  if (isGiftWrapItem(item)) return null;

  const onPressProductImage = () => {
    // A design goes back to its designer with the ids of its saved recipe, and with the basket
    // line's id as the one being edited. Nothing here needs the product record, so it works while
    // that is unread.
    if (kindOf(item) === 'design') {
      openCYO({
        title: item.title,
        id: item.productId,
        recipeId: item.c_fluidRecipeId,
        designId: item.c_unmadeRecipeId,
        cyoProductId: item.c_cyoProductId,
        editedItemId: item.itemId,
      });
    } else {
      // The line's productId is that of the variant, so the page's product is worked out from the
      // line and the variant is preselected on it.
      void navigator.open(...toProduct(getPageProductId(item), { preselectedVariantID: item.productId }));
    }
  };

  // Where the rules allow no stepper, the quantity is plain text and appears from two upwards:
  // three gives "Qty: 3", one gives nothing. Virtual gift cards have no delivery buttons. The veil
  // comes last so that it is drawn over the rest of the row.
  return (
    <View style={[styles.row, props.style]}>
      <View style={styles.columns}>
        <Pressable
          role="button"
          aria-label={string(keys.accessibilityLabels.cartProductImage)}
          accessibilityHint={item.title}
          onPress={onPressProductImage}
          style={styles.imageButton}
        >
          <Image
            source={getCartVariantImage(item, props.VGCImageUrl)}
            contentFit="cover"
            style={styles.image}
          />
        </Pressable>
        <View style={styles.details}>
          <View style={styles.titleRow}>
            <FlowingText style={styles.title}>{item.title}</FlowingText>
            {onProductDetailedPress && (
              <IconButton
                label={string(keys.accessibilityLabels.cartActionsToolbar)}
                accessibilityHint={item.title}
                source={assetsImages.editProduct}
                hitSlop={HIT_SLOP}
                onPress={() => onProductDetailedPress()}
                style={styles.more}
                iconStyle={styles.moreIcon}
              />
            )}
          </View>
          <LineDetails item={item} itemDetails={itemDetails} isLowInStore={props.isLowInStore} showsStock />
          {rulesOf(item).stepper !== 'none' ? (
            <LineQuantity item={item} customerId={props.customerId} />
          ) : (
            item.quantity > 1 && (
              <Text style={styles.quantity}>{string(keys.stepper.qtyPrefix, { value: item.quantity })}</Text>
            )
          )}
          <LineShortage item={item} storeShortage={props.storeShortage} />
          <CartItemPromotions cartItem={item} />
          <View style={styles.price}>
            <Price
              price={item.price}
              originalPrice={item.originalPrice}
              originalPriceFirst
              priceStyle={priceStyles.price}
              salePriceStyle={priceStyles.salePrice}
              originalPriceStyle={priceStyles.originalPrice}
            />
          </View>
        </View>
      </View>
      {item.c_isMonogramProduct && item.optionItems && <MonogramDetails item={item} />}
      {!item.c_isVirtualGiftCard && <DeliveryModeButtons item={item} />}
      {props.removingItemLoading && <BusyVeil />}
    </View>
  );
});

/**
 * The details column is stretched to the height of the picture at least, and the automatic top
 * margin pushes the price to its foot; the padding keeps a gap when the column is full. The
 * picture's button opts out of stretching, so its touch area ends with the picture. The title
 * takes the width left beside the more icon.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 20 },
  columns: { flexDirection: 'row', gap: 20 },
  imageButton: { alignSelf: 'flex-start' },
  image: { width: 132, height: 165, backgroundColor: palette.imageBackground },
  details: { flex: 1 },
  titleRow: { marginBottom: 6, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: fontStyle('large', { flex: 1, fontSize: textSize.name, lineHeight: 21 }),
  more: { width: 24, height: 24 },
  moreIcon: { width: 16, height: 16 },
  quantity: fontStyle('small', { marginTop: 12, fontSize: textSize.body }),
  price: { marginTop: 'auto', paddingTop: 8, alignItems: 'flex-end' },
});
