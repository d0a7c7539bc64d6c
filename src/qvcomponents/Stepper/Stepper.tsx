/*
 * Counts up and down in its own state and leaves the drawing to StepperView. A press stores the
 * new count, then calls that button's callback, then onChange.
 */
import { memo, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { type StepperOptions, StepperView } from './StepperView';

export interface StepperProps extends StepperOptions {
  /** The starting count. */
  count?: number;
  countLowerLimit?: number;
  /** Stands in for the decrease image when one more press reaches the lower limit. */
  removeButtonImage?: ImageSourcePropType;
}

export const Stepper = memo(function Stepper({
  countLowerLimit = 0,
  removeButtonImage,
  ...props
}: StepperProps) {
  // The prop is read on the first render only; later changes to it don't move the count.
  const [count, setCount] = useState(props.count ?? 0);

  const change = (next: number, onButtonPress?: (count: number) => void) => {
    setCount(next);
    onButtonPress?.(next);
    props.onChange?.(next);
  };

  // With a lower limit of 0, the remove image shows at count 1, and at 0 canDecrease turns false.
  return (
    <StepperView
      {...props}
      count={count}
      canDecrease={count > countLowerLimit}
      decreaseButtonImage={
        removeButtonImage && count <= countLowerLimit + 1 ? removeButtonImage : props.decreaseButtonImage
      }
      handleDecreasePress={() => change(count - 1, props.onDecreaseButtonPress)}
      handleIncreasePress={() => change(count + 1, props.onIncreaseButtonPress)}
      onChange={change}
    />
  );
});
