/*
 * Wraps an image in a button that dims while pressed. The remaining props are spread after role
 * and label, so a caller can replace those, but style is merged last and the dimming wins over a
 * caller's opacity.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

export interface IconButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  source: ImageSourcePropType;
  /**
   * The key must be given even when its value is undefined, so a button is not left unnamed by
   * oversight.
   */
  label: string | undefined;
  style?: StyleProp<ViewStyle>;
  /** Must give the icon its width and height. */
  iconStyle: StyleProp<ImageStyle>;
}

/** An icon centred in a touch area. */
export function IconButton({ source, label, style, iconStyle, ...props }: IconButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...props}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Image source={source} resizeMode="contain" style={iconStyle} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
