import type { StyleProp, ViewStyle } from 'react-native';

/** The values are what editors write. */
export enum Indicators {
  NONE = 'None',
  DASHED = 'Dashed',
  TRACK = 'Track',
  GROW = 'Grow',
  GROW_TIMER = 'Grow_Timer',
}

export interface IndicatorProps {
  /** The carousel's header colour when not given. */
  baseColor?: string;
  style?: StyleProp<ViewStyle>;
  knobStyle?: StyleProp<ViewStyle>;
}

export interface TimerOptions {
  autoplaying?: boolean;
  /** The wait before a fresh fill. */
  autoplayDelay?: number;
  /** How long a whole fill takes. */
  autoplayInterval?: number;
  /** Whether the last slide moves on too. */
  loop?: boolean;
  snapToNext?: () => void;
}
