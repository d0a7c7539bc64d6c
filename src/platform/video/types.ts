import type { StyleProp, ViewStyle } from 'react-native';

/** A looping, silent video without controls that covers its box. */
export interface VideoProps {
  /** An address, or an imported video file. */
  source: string | number;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The video is ready to play. */
  onLoad?(): void;
  onError?(): void;
}
