/*
 * Draws a bag line with its picture, prices, chosen options, stock notice and stepper. The helpers
 * in `cartLine` pick the picture, the variant and the options out of the line. Changes go to the
 * owner through callbacks, and the quantity on the stepper follows the props rather than any state
 * here.
 */
import { memo } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { doNothing } from '@/foundation/utils/noop';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import { ControlledStepper } from '@/qvcomponents/dormant/Stepper/ControlledStepper';
import type { StepperProps } from '@/qvcomponents/dormant/Stepper/Stepper';
import { Price, type PriceProps } from '@/qvcomponents/Price';
import { TouchableHighlightLink } from '@/qvcomponents/touchableLinks';
import { tr, trKeys } from '@/qvcomponents/translations';
import { type CartLine, orderedVariant, pictureOf, selectedOptions } from './cartLine';
import { VariantCartItemStyles as styles } from './VariantCartItemStyles';

const errorImage = require('@/assets/kit/error.png');

/** The most that can be ordered when the stock is not known. */
const DEFAULT_LIMIT = 99;

/**
 * Every prop added here must also be taken out in the component's parameters. Otherwise it lands
 * in `line`, which is handed to the owner's callbacks.
 */
interface VariantCartItemProps
  extends CartLine,
    Pick<PriceProps, 'priceStyle' | 'salePriceStyle' | 'originalPriceStyle'> {
  /**
   * Must return a promise, since its failure is caught here and dropped. An owner that wants to
   * report a failure has to do so before returning.
   */
  onQtyChange?: (itemId: string, quantity: number) => Promise<unknown>;
  /**
   * The wishlist button appears only when this is given.
   */
  onMoveToWishlist?: (line: CartLine) => void;
  /**
   * Makes the picture a link; a line without a picture gets neither.
   */
  onImagePress?: (line: CartLine) => void;
  /**
   * The styles are added to the button's own, and the title and colour can be replaced. An
   * `onPress` here has no effect, because the component's own comes later.
   */
  wishlistButtonProps?: ButtonProps;
  /**
   * May replace the upper limit and `onChange`, but not the count, which is set after it.
   */
  stepperProps?: StepperProps;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftColumnStyle?: StyleProp<ViewStyle>;
  rightColumnStyle?: StyleProp<ViewStyle>;
  productImageStyle?: StyleProp<ImageStyle>;
  itemDetailLabelStyle?: StyleProp<TextStyle>;
  itemDetailValueStyle?: StyleProp<TextStyle>;
  /**
   * The notice shows unless the ordered variant is found and is available, so a line whose variant
   * cannot be found counts as out of stock.
   */
  outOfStockTextStyle?: StyleProp<TextStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
}

/** A line of the bag with its variant's options. It shows the quantity that it is given. */
export const VariantCartItem = memo(function VariantCartItem({
  onQtyChange,
  onMoveToWishlist,
  onImagePress,
  wishlistButtonProps,
  stepperProps,
  style,
  titleStyle,
  leftColumnStyle,
  rightColumnStyle,
  productImageStyle,
  priceStyle,
  salePriceStyle,
  originalPriceStyle,
  itemDetailLabelStyle,
  itemDetailValueStyle,
  outOfStockTextStyle,
  stepperStyle,
  ...line
}: VariantCartItemProps) {
  // Only the fields of the bag line are left in `line`, which is why it can be passed whole to the
  // helpers and callbacks.
  const { price, originalPrice } = line;
  const uri = pictureOf(line);
  // Null without an address, so that neither an empty image nor an empty link is drawn.
  const picture = uri ? (
    <Image source={{ uri }} resizeMode="contain" style={[styles.picture, productImageStyle]} />
  ) : null;

  // The facts are keyed by name, so the option names of a line must differ from each other and
  // from 'SKU#'. The stepper stops at the known stock, for example 5, and at 99 when there is no
  // inventory.
  return (
    <View style={[styles.container, style]}>
      <Text style={[styles.title, titleStyle]}>{line.title}</Text>
      <View style={styles.columns}>
        <View style={[styles.leftColumn, leftColumnStyle]}>
          {picture && onImagePress ? (
            <TouchableHighlightLink aria-label={line.title} onPress={() => onImagePress(line)}>
              {picture}
            </TouchableHighlightLink>
          ) : (
            picture
          )}
          {onMoveToWishlist && (
            <Button
              title={tr.string(trKeys.keldane.cart.moveToWishlist)}
              color="accent"
              {...wishlistButtonProps}
              titleStyle={[styles.wishlistTitle, wishlistButtonProps?.titleStyle]}
              style={[styles.wishlistButton, wishlistButtonProps?.style]}
              onPress={() => onMoveToWishlist(line)}
            />
          )}
        </View>
        <View style={[styles.rightColumn, rightColumnStyle]}>
          <View style={styles.facts}>
            <Price {...{ price, originalPrice, priceStyle, salePriceStyle, originalPriceStyle }} />
            {[{ name: 'SKU#', value: line.productId }, ...selectedOptions(line)].map(({ name, value }) => (
              <Text key={name} style={styles.detail}>
                <Text style={itemDetailLabelStyle}>{name}: </Text>
                <Text style={[styles.detailValue, itemDetailValueStyle]}>{value}</Text>
              </Text>
            ))}
            {!orderedVariant(line)?.available && (
              <View style={styles.outOfStock}>
                <Image source={errorImage} style={styles.outOfStockIcon} />
                <Text style={[styles.outOfStockText, outOfStockTextStyle]}>
                  {tr.string(trKeys.keldane.cart.outOfStock)}
                </Text>
              </View>
            )}
          </View>
          <View style={styles.stepper}>
            <ControlledStepper
              countUpperLimit={line.inventory?.stock || DEFAULT_LIMIT}
              stepperStyle={stepperStyle}
              onChange={(quantity) => onQtyChange?.(line.itemId, quantity).catch(doNothing)}
              {...stepperProps}
              count={line.quantity}
            />
          </View>
        </View>
      </View>
    </View>
  );
});
