/*
 * Lays out one line of the bag: the picture on the left, and details, quantity, remove button and
 * promotion on the right. The parts on the right can be replaced by render functions, which
 * receive the line's props and the two change callbacks. No quantity is stored here: a press calls
 * the owner, and the line changes only when new props arrive.
 */
import { memo, type ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PlainButton } from '@/qvcomponents/dormant/PlainButton';
import { ControlledStepper } from '@/qvcomponents/dormant/Stepper/ControlledStepper';
import { TouchableOpacityLink } from '@/qvcomponents/dormant/touchableLinks';
import { padding } from '@/qvcomponents/theme/theme';
import { tr, trKeys } from '@/qvcomponents/translations';
import { CartItemDetails } from './CartItemDetails';
import { type CartLine, pictureOf } from './cartLine';

/**
 * A block gets the bare callbacks, so it must pass the props on itself, as in `updateQty(props,
 * 2)`.
 */
type RenderBlock = (
  props: CartItemProps,
  updateQty: CartItemProps['updateQty'],
  removeItem: CartItemProps['removeItem'],
) => ReactNode;

interface CartItemProps extends CartLine {
  /** Failures of these two are the owner's to handle. */
  updateQty?: (props: CartItemProps, quantity: number) => Promise<unknown>;
  /**
   * Called with the whole props of the line; without it the default button does nothing.
   */
  removeItem?: (props: CartItemProps) => Promise<unknown>;
  /**
   * Turns the picture into a link named by the title. Without it the picture is plain.
   */
  onImagePress?: (props: CartItemProps) => void;
  /**
   * Width and height are each 100 unless given.
   */
  imageWidth?: number;
  imageHeight?: number;
  renderDetails?: RenderBlock;
  /** The default stepper knows no upper limit, and so only decreases. */
  renderStepper?: RenderBlock;
  /**
   * Once given, its result stands even when it is null, so it can hide the button. The details and
   * the stepper, by contrast, return to their defaults when their block yields nothing.
   */
  renderRemoveButton?: RenderBlock;
  /**
   * Has no default: without it nothing is drawn below the quantity row.
   */
  renderPromo?: RenderBlock;
  style?: StyleProp<ViewStyle>;
  leftColumnStyle?: StyleProp<ViewStyle>;
  rightColumnStyle?: StyleProp<ViewStyle>;
  quantityRowStyle?: StyleProp<ViewStyle>;
  stepperStyle?: StyleProp<ViewStyle>;
  removeButtonStyle?: StyleProp<ViewStyle>;
  removeButtonTextStyle?: StyleProp<TextStyle>;
}

/**
 * Without a picture the whole left column is left out, its style included, and the right column
 * takes up the full width.
 */
function Picture(props: CartItemProps) {
  const { imageWidth: width = 100, imageHeight: height = 100, onImagePress } = props;
  const uri = pictureOf(props);
  if (!uri) return null;

  const image = <Image source={{ uri }} style={{ width, height }} />;
  return (
    <View style={props.leftColumnStyle}>
      {onImagePress ? (
        <TouchableOpacityLink aria-label={props.title} onPress={() => onImagePress(props)}>
          {image}
        </TouchableOpacityLink>
      ) : (
        image
      )}
    </View>
  );
}

/** A line of the bag. It asks its owner for every change, and shows the quantity that it is given. */
export const CartItem = memo(function CartItem(props: CartItemProps) {
  // `memo` skips a redraw only while every prop is identical, so an owner that passes new
  // callbacks each time redraws the line each time.
  const { itemText, productId, price, totalPrice, updateQty, removeItem } = props;
  // Yields undefined when there is no block, which lets `||` below choose the default part.
  const draw = (renderBlock?: RenderBlock) => renderBlock?.(props, updateQty, removeItem);

  return (
    <View style={[styles.line, props.style]}>
      <Picture {...props} />
      <View style={[styles.rightColumn, props.rightColumnStyle]}>
        {draw(props.renderDetails) || <CartItemDetails {...{ itemText, productId, price, totalPrice }} />}
        <View style={[styles.quantityRow, props.quantityRowStyle]}>
          {draw(props.renderStepper) || (
            <ControlledStepper
              count={props.quantity}
              onChange={(quantity) => updateQty?.(props, quantity)}
              stepperStyle={props.stepperStyle}
            />
          )}
          {props.renderRemoveButton ? (
            draw(props.renderRemoveButton)
          ) : (
            <PlainButton
              title={tr.string(trKeys.keldane.cart.actions.remove.actionBtn)}
              onPress={() => removeItem?.(props)}
              style={[styles.remove, props.removeButtonStyle]}
              titleStyle={props.removeButtonTextStyle}
            />
          )}
        </View>
        {draw(props.renderPromo)}
      </View>
    </View>
  );
});

/**
 * The right column takes the width that the picture leaves.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', columnGap: padding.wide, padding: padding.base },
  rightColumn: { flex: 1, rowGap: padding.base },
  quantityRow: { flexDirection: 'row', alignItems: 'center', columnGap: padding.narrow },
  remove: { padding: padding.base },
});
