/*
 * Shows progress through a list of steps, either as a row of `Step` boxes or, with `line`, as a
 * `StepLine`. Both compare a position counted from 0 with `currentStep`: lower is finished, equal
 * is current, higher is still to come.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Step, type StepProps } from './Step';
import { StepLine, type StepLineProps } from './StepLine';

interface StepIndicatorProps extends StepLineProps, Pick<StepProps, 'completedIcon' | 'completedIconStyle'> {
  /** A line of markers, which takes no presses, in place of the row of boxes. */
  line?: boolean;
  onStepPressed?: (position: number, title: string) => void;
  /**
   * For boxes after the current one; the line does not read it.
   */
  defaultStyle?: StyleProp<ViewStyle>;
  completedTextStyle?: StyleProp<TextStyle>;
}

/**
 * With `currentStep` 2, position 1 gets the completed look, 2 the current look and 3 the default.
 * Undefined styles are harmless, since React Native ignores them in a style list.
 */
function lookOf(position: number, { currentStep, ...props }: StepIndicatorProps) {
  if (position === currentStep) return { style: props.currentStyle, titleStyle: props.currentTextStyle };
  if (position < currentStep) return { style: props.completedStyle, titleStyle: props.completedTextStyle };
  return { style: props.defaultStyle, titleStyle: props.defaultTextStyle };
}

export const StepIndicator = memo(function StepIndicator(props: StepIndicatorProps) {
  if (props.line) return <StepLine {...props} />;

  return (
    <View style={[styles.row, props.style]}>
      {props.stepTitles.map((entry, position) => {
        // The numbered form, such as "1. Address", is both displayed and passed to
        // `onStepPressed`.
        const title = typeof entry === 'string' ? entry : `${entry.id}. ${entry.name}`;
        // Built from the position, so two steps with the same title still have distinct keys.
        const key = `step-indicator-step-${position}`;
        return (
          <Step
            key={key}
            {...lookOf(position, props)}
            title={title}
            completed={position < props.currentStep}
            completedIcon={props.completedIcon}
            completedIconStyle={props.completedIconStyle}
            onPress={() => props.onStepPressed?.(position, title)}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignSelf: 'stretch' } });
