/*
 * Holds the count in its own state and leaves limits and drawing to `ControlledStepper`.
 */
import { memo, useState } from 'react';
import { ControlledStepper, type ControlledStepperProps } from './ControlledStepper';

export interface StepperProps extends Omit<ControlledStepperProps, 'count'> {
  /** The starting count. */
  count?: number;
}

export const Stepper = memo(function Stepper(props: StepperProps) {
  // The prop is read on the first render; later changes to it do not move the count.
  const [count, setCount] = useState(props.count ?? 0);

  const change = (next: number) => {
    setCount(next);
    props.onChange?.(next);
  };

  return <ControlledStepper {...props} count={count} onChange={change} />;
});
