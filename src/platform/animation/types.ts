import type { ViewProps } from 'react-native';

/** How a view looks when a share of its loop has passed. Between two frames it changes evenly. */
export interface Frame {
  /** From 0 to 1. */
  at: number;
  opacity?: number;
  translateX?: number;
  /** In degrees. */
  rotate?: number;
  scale?: number;
}

export interface LoopingProps extends ViewProps {
  /** One object for all that move alike, from its start to its end. */
  frames: Frame[];
  loopMs: number;
}
