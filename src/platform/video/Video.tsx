import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { appState } from '@/platform/appState/appState';
import type { VideoProps } from './types';

export function Video({
  ref,
  source,
  paused = false,
  repeat = true,
  muted = true,
  contentFit = 'cover',
  style,
  onLoad,
  onError,
  onEnd,
  onFullscreenChange,
}: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = repeat;
    created.muted = muted;
    // The shopper's music keeps playing under a silent video.
    created.audioMixingMode = muted ? 'mixWithOthers' : 'auto';
  });
  const view = useRef<VideoView>(null);
  useImperativeHandle(ref, () => ({ presentFullscreen: async () => view.current?.enterFullscreen() }), []);

  useEventListener(player, 'playToEnd', () => {
    if (repeat) return;
    player.pause();
    player.currentTime = 0;
    onEnd?.();
  });

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'readyToPlay') onLoad?.();
    if (status === 'error') onError?.();
  });

  useEffect(() => {
    if (paused) {
      player.pause();
      return;
    }
    player.play();
    // The system pauses the player in the background and does not resume it.
    return appState.onChange((status) => {
      if (status === 'active') player.play();
    });
  }, [player, paused]);

  return (
    <VideoView
      player={player}
      style={style}
      ref={view}
      contentFit={contentFit}
      onFullscreenEnter={() => onFullscreenChange?.(true)}
      onFullscreenExit={() => onFullscreenChange?.(false)}
      nativeControls={false}
      surfaceType="textureView"
      pointerEvents="none"
    />
  );
}
