import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';

interface Props extends Pick<TouchableOpacityProps, 'onPress' | 'style'> {
  title: string;
  accessibilityLabel?: string;
  titleStyle?: StyleProp<TextStyle>;
}

/** A centred text to press, for the places where the themed `Button` would be too loud. */
export function PlainButton({ title, accessibilityLabel = title, onPress, style, titleStyle }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={accessibilityLabel}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Text style={titleStyle}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { alignItems: 'center', justifyContent: 'center' } });
