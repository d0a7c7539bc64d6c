import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  /** Hands the video to the system's full-screen player. */
  presentFullscreen(): Promise<void>;
}

/**
 * A video without controls, which rests while its screen is out of view. Unless told otherwise it loops, is silent and covers its
 * box.
 */
export interface VideoProps {
  ref?: Ref<VideoHandle>;
  repeat?: boolean;
  muted?: boolean;
  contentFit?: 'cover' | 'contain' | 'fill';
  /** An address, or an imported video file. */
  source: string | number;
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The video is ready to play. */
  onLoad?(): void;
  onError?(): void;
  /** A video that does not repeat has played through, and is back at its start. */
  onEnd?(): void;
  /** The phone has stopped the video, as for a call, and does not resume it. */
  onStopped?(): void;
  onFullscreenChange?(isFullscreen: boolean): void;
}
