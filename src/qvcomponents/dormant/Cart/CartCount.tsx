/*
 * Draws a picture of a bag with the number of items on a badge. Screen readers meet the whole as a
 * single image, whose label speaks the count and its caption, so the badge is not read out
 * separately.
 */
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { tr, trKeys } from '@/qvcomponents/translations';

const bagImage = require('@/assets/kit/cart.png');

interface CartCountProps {
  /**
   * At zero, the default, the badge is hidden but the label still speaks the number.
   */
  count?: number;
  /**
   * One of the keys of `positions` below; a corner added there is accepted here without further
   * change.
   */
  textPosition?: keyof typeof positions;
  cartImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  cartImageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const CartCount = memo(function CartCount({
  count = 0,
  textPosition = 'center',
  cartImage = bagImage,
  ...props
}: CartCountProps) {
  return (
    <View
      accessible
      role="img"
      aria-label={`${tr.number(count)} ${tr.string(trKeys.keldane.cart.itemsInCart)}`}
      style={[styles.frame, props.style]}
    >
      <Image source={cartImage} resizeMode="contain" style={[styles.bag, props.cartImageStyle]} />
      {count !== 0 && <Text style={[styles.badge, positions[textPosition], props.textStyle]}>{count}</Text>}
    </View>
  );
});

/**
 * The badge is a circle of 14 for one digit and widens for longer numbers. Its `overflow` lets the
 * rounded corners clip the red background.
 */
const styles = StyleSheet.create({
  frame: { width: 33, height: 33, alignItems: 'center', justifyContent: 'center' },
  bag: { width: 25, height: 25 },
  badge: {
    position: 'absolute',
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: 'white',
    backgroundColor: 'red',
  },
});

/**
 * The badge is placed against the frame of 33. In `center` its middle lies at 8 + 7 = 15, a little
 * above the frame's own middle of 16.5.
 */
const positions = StyleSheet.create({
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  bottomRight: { bottom: 0, right: 0 },
  center: { top: 8, alignSelf: 'center' },
});
