/*
 * Draws an icon button pinned to the top right corner of its parent and works out its pressed
 * state from the image it is given. It keeps no state: the caller picks the image to match the
 * wishlist, and its press handler, hint and disabled flag go through to the button unchanged.
 */
import { memo } from 'react';
import {
  type GestureResponderEvent,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { pressedState } from '@/platform/utils/pressedState';

export interface WishlistIconProps {
  /** `assetsImages.wishlistIcon` (filled) or `assetsImages.wishlistIconDeactive`. */
  source?: ImageSourcePropType;
  /** The product, as there is a heart on each tile. */
  accessibilityHint?: string;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** The heart button, in the top right corner of its parent. A filled heart is announced as pressed. */
export const WishlistIcon = memo(function WishlistIcon({
  source = assetsImages.wishlistIcon,
  containerStyle,
  iconStyle,
  ...button
}: WishlistIconProps) {
  // Compared by identity, so another source showing the same picture counts as not pressed.
  // Leaving `source` out gives the filled heart, announced as pressed.
  const isFilled = source === assetsImages.wishlistIcon;

  // Later entries of a style array win, so a `containerStyle` of `{ top: 5, right: 5 }` moves the
  // heart inwards from the corner.
  return (
    <IconButton
      {...button}
      {...pressedState(isFilled)}
      source={source}
      label={string(keys.accessibilityLabels.favorite)}
      hitSlop={HIT_SLOP}
      style={[styles.button, containerStyle]}
      iconStyle={[styles.heart, iconStyle]}
    />
  );
});

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    width: 25,
    height: 25,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  heart: { width: 10.5, height: 10.5 },
});
