import type { Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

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

interface Growth {
  delay: number;
  duration: number;
  /** The two inner points of its Bézier curve. */
  curve: readonly [x1: number, y1: number, x2: number, y2: number];
}

export interface GrowingBarHandle {
  /** Shows it at a share of its width, and has it grow from there to the whole. Gives the function that ends the growth. */
  show: (share: number, growth?: Growth) => () => void;
}

export interface GrowingBarProps {
  ref: Ref<GrowingBarHandle>;
  style: StyleProp<ViewStyle>;
}

interface Place {
  x: number;
  y: number;
  scale: number;
}

export interface GlidingProps extends ViewProps {
  /** Where the view lies. Another place has it glide there. */
  place: Place;
  glideMs: number;
}
