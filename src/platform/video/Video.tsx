import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { appState } from '@/platform/appState/appState';
import type { VideoProps } from './types';

export function Video({ source, paused = false, style, onLoad, onError }: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
    // The shopper's music keeps playing.
    created.audioMixingMode = 'mixWithOthers';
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
      contentFit="cover"
      nativeControls={false}
      surfaceType="textureView"
      pointerEvents="none"
    />
  );
}
