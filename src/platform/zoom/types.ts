import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ScaleLimits {
  min: number;
  max: number;
}

/** Lets the user enlarge its children by a pinch or a double tap, and drag them while enlarged. */
export interface ZoomViewProps {
  scaleLimits: ScaleLimits;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export interface Point {
  x: number;
  y: number;
}

export interface Frame {
  width: number;
  height: number;
}

/** The content's scale about the frame's centre, and how far it is then moved. */
export interface Zoom extends Point {
  scale: number;
}
