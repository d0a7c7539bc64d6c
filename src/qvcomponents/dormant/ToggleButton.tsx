/*
 * Draws a switch whose pin slides along a track while the colors change. Two things describe its
 * position: `isSelected`, which flips at once and drives the active styles and the checked state,
 * and an animated value between 0 and 1, which drives the color and the pin's margin. `toggle` has
 * to move both together. The measured widths of track and pin set how far the pin travels.
 */
import { type ReactNode, useState } from 'react';
import {
  type AccessibilityProps,
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { palette } from '@/qvcomponents/theme/theme';

/**
 * Starting values for the measured widths as well as the default sizes, so the pin is placed
 * sensibly before the first layout event.
 */
const TRACK_WIDTH = 50;
const PIN_SIZE = 32;

export interface ToggleButtonProps
  extends Pick<
    AccessibilityProps,
    'accessible' | 'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole'
  > {
  /** The starting position. */
  state?: boolean;
  /**
   * Receives the new position, not the one before the press.
   */
  onPress?: (isSelected: boolean) => void;
  disableAnimation?: boolean;
  containerActiveColor?: string;
  containerInactiveColor?: string;
  renderTogglePin?: () => ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerActiveStyle?: StyleProp<ViewStyle>;
  containerPinStyle?: StyleProp<ViewStyle>;
  containerPinActiveStyle?: StyleProp<ViewStyle>;
}

export function ToggleButton({
  state = false,
  containerActiveColor = palette.primary,
  containerInactiveColor = palette.surface,
  accessibilityRole = 'button',
  ...props
}: ToggleButtonProps) {
  // Taken from `state` on the first render; a later change of that prop does not flip the switch.
  const [isSelected, setIsSelected] = useState(state);
  const [containerWidth, setContainerWidth] = useState(TRACK_WIDTH);
  const [containerPinWidth, setContainerPinWidth] = useState(PIN_SIZE);
  const pinIndentAnimation = useAnimatedValue(state ? 1 : 0);

  // `isSelected` keeps its old value throughout this call, because the setter takes effect on the
  // next render. From off, the owner gets `true` and the target is 1; from on, `false` and 0.
  const toggle = () => {
    setIsSelected(!isSelected);
    props.onPress?.(!isSelected);
    const toValue = isSelected ? 0 : 1;
    // The native driver must stay off, as it supports neither colors nor margins. Zero bounciness
    // keeps the spring from swinging past its target.
    if (props.disableAnimation) pinIndentAnimation.setValue(toValue);
    else Animated.spring(pinIndentAnimation, { toValue, bounciness: 0, useNativeDriver: false }).start();
  };

  const color = pinIndentAnimation.interpolate({
    inputRange: [0, 1],
    outputRange: [containerInactiveColor, containerActiveColor],
  });
  // With the default sizes the far end is 50 - 32 = 18, so a value of 0.5 puts the pin at 9.
  // Measuring keeps this right when the caller's styles change either width.
  const marginLeft = pinIndentAnimation.interpolate({
    inputRange: [0, 1],
    outputRange: [0, containerWidth - containerPinWidth],
  });

  return (
    <View style={props.wrapperStyle}>
      <Pressable
        onPress={toggle}
        accessible={props.accessible}
        accessibilityHint={props.accessibilityHint}
        accessibilityLabel={props.accessibilityLabel}
        accessibilityRole={accessibilityRole}
        aria-checked={isSelected}
      >
        <Animated.View
          onLayout={(event) => setContainerWidth(event.nativeEvent.layout.width)}
          style={[
            styles.track,
            props.containerStyle,
            { backgroundColor: color },
            isSelected && props.containerActiveStyle,
          ]}
        >
          <Animated.View
            onLayout={(event) => setContainerPinWidth(event.nativeEvent.layout.width)}
            style={[
              styles.pin,
              props.containerPinStyle,
              { marginLeft, borderColor: color },
              isSelected && props.containerPinActiveStyle,
            ]}
          >
            {props.renderTogglePin?.()}
          </Animated.View>
        </Animated.View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: TRACK_WIDTH, height: PIN_SIZE, borderRadius: PIN_SIZE / 2 },
  pin: {
    width: PIN_SIZE,
    height: PIN_SIZE,
    borderRadius: PIN_SIZE / 2,
    borderWidth: 2,
    backgroundColor: palette.background,
  },
});
