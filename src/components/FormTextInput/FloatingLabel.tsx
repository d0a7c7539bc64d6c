/*
 * Draws a field's title over the field and moves it between a lowered place, on the line of the
 * text, and a raised one above it. The owner chooses through `isRaised`. One `progress` from 0 to
 * 1 drives top, left and font size together, so they stay in step even when the direction changes
 * midway.
 */
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { keys, string } from '@/foundation/i18n/i18n';
import { textInputStyles } from '@/foundation/theme/styles/textInputStyles';
import { useFieldGrowth } from './useFieldGrowth';

const FLOAT_MS = 300;

/** The label's place and font size while it is lowered (start) and raised (end). */
export interface LabelAnimConfig {
  topStart: number;
  topEnd: number;
  leftStart: number;
  leftEnd: number;
  textStart: number;
  textEnd: number;
}

export const defaultLabelAnimConfig: LabelAnimConfig = {
  topStart: 20,
  topEnd: 6,
  leftStart: 14,
  leftEnd: 11,
  textStart: 12,
  textEnd: 10,
};

export interface LabelOptions {
  title?: string;
  required?: boolean;
  /**
   * Draws the symbol also when the field isn't required.
   */
  forceShowLabelSymbol?: boolean;
  requiredSymbol?: string;
  /**
   * Replaces the defaults as a whole, not value by value.
   */
  customLabelAnimConfig?: LabelAnimConfig;
  titleStyles?: StyleProp<TextStyle>;
  titleErrorStyles?: StyleProp<TextStyle>;
  requiredSymbolStyles?: StyleProp<TextStyle>;
  requiredSymbolErrorStyles?: StyleProp<TextStyle>;
}

interface FloatingLabelProps extends LabelOptions {
  isRaised: boolean;
  hasError: boolean;
}

/** Hidden from screen readers: the field itself carries the title as its name. */
export function FloatingLabel({ title, isRaised, hasError, ...props }: FloatingLabelProps) {
  const config = props.customLabelAnimConfig ?? defaultLabelAnimConfig;
  const { line } = useFieldGrowth();
  // Starts lowered even if the field already has text, so the label of a filled field rises just
  // after mounting.
  const progress = useAnimatedValue(0);
  // Tells a label that has never been raised, which needs no animation, from one that has to come
  // down again.
  const hasMoved = useRef(false);

  useEffect(() => {
    // Even from 0 to 0, an animation redraws the label at every frame.
    if (!isRaised && !hasMoved.current) return;
    hasMoved.current = true;
    // The native driver can't animate `top`, `left` or `fontSize`, so this has to run in
    // JavaScript.
    const float = Animated.timing(progress, {
      toValue: isRaised ? 1 : 0,
      duration: FLOAT_MS,
      useNativeDriver: false,
    });
    float.start();
    // Stops a movement that is under way before the opposite one begins, which then goes on from
    // the place reached.
    return () => float.stop();
  }, [progress, isRaised]);

  if (!title) return null;

  // With the default places and no growth, a `progress` of 0.5 gives a top of 13, halfway from 20
  // to 6, and a font size of 11.
  const between = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  // Only the lowered place moves down with a grown field: a `line` of 4 makes it 22 instead of 20,
  // while the raised top stays at 6.
  const place = {
    top: between(config.topStart + line / 2, config.topEnd),
    left: between(config.leftStart, config.leftEnd),
  };

  return (
    <Animated.View aria-hidden style={[textInputStyles.titleContainer, styles.floating, place]}>
      {(props.required || props.forceShowLabelSymbol) && (
        <Text
          style={[
            textInputStyles.requiredSymbol,
            props.requiredSymbolStyles,
            hasError && [textInputStyles.requiredSymbolError, props.requiredSymbolErrorStyles],
          ]}
        >
          {props.requiredSymbol ?? string(keys.inputTitles.required)}
        </Text>
      )}
      <Animated.Text
        numberOfLines={1}
        style={[
          textInputStyles.title,
          props.titleStyles,
          { fontSize: between(config.textStart, config.textEnd) },
          hasError && [textInputStyles.titleError, props.titleErrorStyles],
        ]}
      >
        {title}
      </Animated.Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: 8, pointerEvents: 'none' },
});
