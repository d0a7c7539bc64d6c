/*
 * Turns button presses into proposed counts and passes them to the caller, while `StepperView`
 * does the drawing. Nothing is stored here, so the number changes when the caller passes a new
 * `count`.
 */
import { Text } from 'react-native';
import { type StepperOptions, StepperView } from './StepperView';

/**
 * Spread after the props, these undefined values override the caller's custom buttons while the
 * count is 0.
 */
const DEFAULT_BUTTONS = { renderDecreaseButton: undefined, renderIncreaseButton: undefined };

const drawCount: StepperOptions['renderText'] = (text, style) => <Text style={style}>{text}</Text>;

/** A stepper whose caller holds the count. Its buttons never step to 0, nor away from it. */
export function StatelessStepper(props: StepperOptions & { count: number }) {
  const { count, editable } = props;
  const renderText = count === 0 ? undefined : props.renderText;
  const step = (next: number, onButtonPress?: (count: number) => void) => {
    // From 1, a decrease would give 0 and is dropped before either callback runs.
    if (count === 0 || next === 0) return;
    onButtonPress?.(next);
    props.onChange?.(next);
  };

  return (
    <StepperView
      {...props}
      {...(count === 0 && DEFAULT_BUTTONS)}
      renderText={renderText ?? (editable ? undefined : drawCount)}
      canDecrease={count > 1}
      handleDecreasePress={() => step(count - 1, props.onDecreaseButtonPress)}
      handleIncreasePress={() => step(count + 1, props.onIncreaseButtonPress)}
    />
  );
}
