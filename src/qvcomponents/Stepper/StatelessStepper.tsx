import { type StepperOptions, StepperView } from './StepperView';

const DEFAULT_DRAWING = {
  renderDecreaseButton: undefined,
  renderIncreaseButton: undefined,
  renderText: undefined,
};

/** A stepper whose caller holds the count. Its buttons never step to 0, nor away from it. */
export function StatelessStepper(props: StepperOptions & { count: number }) {
  const { count } = props;

  const step = (next: number, onButtonPress?: (count: number) => void) => {
    if (count === 0 || next === 0) return;
    onButtonPress?.(next);
    props.onChange?.(next);
  };

  return (
    <StepperView
      {...props}
      {...(count === 0 && DEFAULT_DRAWING)}
      canDecrease={count > 1}
      handleDecreasePress={() => step(count - 1, props.onDecreaseButtonPress)}
      handleIncreasePress={() => step(count + 1, props.onIncreaseButtonPress)}
    />
  );
}
