import type { ViewProps } from 'react-native';
import { Looping } from './Looping';

const TURN = [
  { at: 0, rotate: 0 },
  { at: 1, rotate: 360 },
];

interface Props extends ViewProps {
  /** How long one turn takes. */
  turnMs?: number;
}

/** A view that turns round and round, for as long as it is shown. */
export const Turning = ({ turnMs = 1000, ...props }: Props) => (
  <Looping {...props} frames={TURN} loopMs={turnMs} />
);
