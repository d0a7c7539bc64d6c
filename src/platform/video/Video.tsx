import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/device/device';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useReconnection } from '@/platform/network/useReconnection';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import type { VideoProps } from './types';

/** On iOS a film that loops stops for a moment at its end. */
const PAUSE_OF_LOOP_MS = 1000;

export function Video(props: VideoProps) {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  // A player that has failed stays blank, even once the connection is back.
  useReconnection(attempt === failedAttempt, () => setAttempt(attempt + 1));

  const handleError = () => {
    setFailedAttempt(attempt);
    props.onError?.();
  };
  return <Player key={attempt} {...props} onError={handleError} />;
}

function Player({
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
  onStopped,
  onFullscreenChange,
}: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.loop = repeat;
    created.muted = muted;
    // The shopper's music keeps playing under a silent video.
    created.audioMixingMode = muted ? 'mixWithOthers' : 'auto';
    // Otherwise the phone would never go to sleep over a film that loops.
    created.keepScreenOnWhilePlaying = !muted;
  });
  const view = useRef<VideoView>(null);
  const [isFullscreen, setFullscreen] = useState(false);
  const isPlaying = useIsInView() && !paused;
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

  const findStopped = useEffectEvent(() => {
    const isStopped = !player.playing && player.status === 'readyToPlay' && appState.current() === 'active';
    if (isStopped && !isFullscreen) onStopped?.();
  });

  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    let timer: ReturnType<typeof setTimeout>;
    const lookSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => findStopped(), PAUSE_OF_LOOP_MS);
    };
    player.play();
    const changes = player.addListener('playingChange', lookSoon);
    // The system pauses the player in the background and does not resume it.
    const stopWatching = appState.onChange((status) => {
      if (status !== 'active') return;
      player.play();
      lookSoon();
    });
    return () => {
      clearTimeout(timer);
      changes.remove();
      stopWatching();
    };
  }, [player, isPlaying]);

  const changeFullscreen = (entered: boolean) => {
    setFullscreen(entered);
    onFullscreenChange?.(entered);
  };

  return (
    <VideoView
      player={player}
      style={style}
      ref={view}
      contentFit={contentFit}
      onFullscreenEnter={() => changeFullscreen(true)}
      onFullscreenExit={() => changeFullscreen(false)}
      // On iOS the way out of full screen is one of them. Android's full-screen player brings its own.
      nativeControls={os === 'ios' && isFullscreen}
      surfaceType="textureView"
      pointerEvents="none"
    />
  );
}
