import type { ImageSourcePropType } from 'react-native';
import { type StepperOptions, StepperView } from './StepperView';

export interface ControlledStepperProps extends StepperOptions {
  count: number;
  countLowerLimit?: number;
  /** Stands in for the decrease image when one more press reaches the lower limit. */
  removeButtonImage?: ImageSourcePropType;
}

/** The rules of `Stepper`, for a count that the caller holds. */
export function ControlledStepper({
  countLowerLimit = 0,
  removeButtonImage,
  ...props
}: ControlledStepperProps) {
  const { count } = props;

  const step = (next: number, onButtonPress?: (count: number) => void) => {
    onButtonPress?.(next);
    props.onChange?.(next);
  };

  return (
    <StepperView
      {...props}
      canDecrease={count > countLowerLimit}
      decreaseButtonImage={
        removeButtonImage && count <= countLowerLimit + 1 ? removeButtonImage : props.decreaseButtonImage
      }
      handleDecreasePress={() => step(count - 1, props.onDecreaseButtonPress)}
      handleIncreasePress={() => step(count + 1, props.onIncreaseButtonPress)}
    />
  );
}
