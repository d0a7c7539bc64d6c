import type { ViewProps } from 'react-native';

export interface TurningProps extends ViewProps {
  /** How long one turn takes. */
  turnMs?: number;
}
