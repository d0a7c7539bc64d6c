/*
 * Draws the button that cancels a search and slides it open and shut by animating its width. Focus
 * or the always-visible option picks a target width, an effect moves the animated value there, and
 * the clipped container reveals or hides the button. A caller's own renderer replaces all of this
 * drawing.
 */
import { type ReactNode, useEffect } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { SearchBarStyles } from './SearchBarStyles';

export interface SearchCancelOptions {
  /** Without it, the button opens with the field's focus and closes with its blur. */
  cancelButtonAlwaysVisible?: boolean;
  cancelButtonWidth?: number;
  cancelTitle?: string;
  cancelImage?: ImageSourcePropType;
  cancelContainerStyle?: StyleProp<ViewStyle>;
  cancelImageBoxStyle?: StyleProp<ViewStyle>;
  cancelImageStyle?: StyleProp<ImageStyle>;
  cancelTitleStyle?: StyleProp<TextStyle>;
  renderCancelButton?: (cancel: () => void) => ReactNode;
}

interface Props extends SearchCancelOptions {
  isFocused: boolean;
  onPress: () => void;
}

export function SearchCancelButton({
  isFocused,
  cancelButtonWidth = 75,
  cancelTitle = 'Cancel',
  cancelImage,
  ...props
}: Props) {
  const toValue = props.cancelButtonAlwaysVisible || isFocused ? cancelButtonWidth : 0;
  const width = useAnimatedValue(toValue);

  useEffect(() => {
    // Width is a layout property, which the native driver can't animate.
    const animation = Animated.timing(width, { toValue, duration: 200, useNativeDriver: false });
    animation.start();
    // A change of target stops the running animation before the next one starts.
    return () => animation.stop();
  }, [width, toValue]);

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (props.renderCancelButton) return props.renderCancelButton(props.onPress);
  return (
    <Animated.View style={[{ width, overflow: 'hidden' }, props.cancelContainerStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Cancel search"
        onPress={props.onPress}
        style={[SearchBarStyles.rightButton, props.cancelImageBoxStyle]}
      >
        {cancelImage ? (
          <Image source={cancelImage} style={props.cancelImageStyle} />
        ) : (
          <Text numberOfLines={1} style={props.cancelTitleStyle}>
            {cancelTitle}
          </Text>
        )}
      </TouchableOpacity>
    </Animated.View>
  );
}
