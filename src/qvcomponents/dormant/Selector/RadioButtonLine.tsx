/*
 * Draws one line of a radio group: the text, an optional label, and a circle that holds a dot when
 * active. It keeps no state, so the owner decides which line is active and changes that in answer
 * to `onPress`.
 */
import { memo, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { padding, palette } from '@/qvcomponents/theme/theme';

interface RadioButtonLineProps extends Pick<TouchableOpacityProps, 'onPress' | 'disabled' | 'activeOpacity'> {
  text: string;
  active?: boolean;
  /** Stands just before the circle. */
  label?: ReactNode;
  styleContainer?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  /**
   * Added after `styleText` and only while active, so it wins where the two set the same property.
   */
  styleTextActive?: StyleProp<TextStyle>;
}

/**
 * `memo` skips a render only when every property is identical, so an inline `onPress` or a `label`
 * element made anew by the parent undoes it. The default `activeOpacity` of 0 makes the line
 * vanish while it is pressed.
 */
export const RadioButtonLine = memo(function RadioButtonLine({
  active = false,
  activeOpacity = 0,
  ...props
}: RadioButtonLineProps) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={active}
      activeOpacity={activeOpacity}
      disabled={props.disabled}
      onPress={props.onPress}
      style={[styles.line, props.styleContainer]}
    >
      <Text style={[styles.text, props.styleText, active && props.styleTextActive]}>
        {capitalizeWords(props.text)}
      </Text>
      {props.label}
      <View style={styles.circle}>{active && <View style={styles.dot} />}</View>
    </TouchableOpacity>
  );
});

/**
 * The text's `flex: 1` pushes the label and circle to the far end. Each radius is half its width,
 * 15 of 30 and 6.5 of 13, so both shapes stay round only if the two numbers change together.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: padding.base,
    borderBottomWidth: 1,
    borderBottomColor: palette.secondary,
  },
  text: {
    flex: 1,
    fontSize: 15,
    lineHeight: 30,
    letterSpacing: 0.5,
    color: palette.secondary,
  },
  circle: {
    width: 30,
    height: 30,
    marginLeft: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 1.5,
    borderColor: palette.secondary,
    backgroundColor: palette.background,
  },
  dot: { width: 13, height: 13, borderRadius: 6.5, backgroundColor: palette.secondary },
});
