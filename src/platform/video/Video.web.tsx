/*
 * Plays a video in the browser through a `<video>` element that fills its box. Visibility and
 * `paused` together decide whether it plays, and an effect passes each change on to the element.
 * Full screen is requested through the ref and reported back from the browser's own event.
 */
import { Asset } from 'expo-asset';
import { type CSSProperties, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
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
  const video = useRef<HTMLVideoElement>(null);
  const isPlaying = useIsInView() && !paused;
  // An imported file arrives as a number, which has to be resolved to an address first.
  const address = typeof source === 'string' ? source : Asset.fromModule(source).uri;

  useEffect(() => {
    // `play` also rejects when a pause overtakes it; real failures arrive through `onError`.
    if (isPlaying) video.current?.play().catch(() => undefined);
    else video.current?.pause();
  }, [isPlaying]);

  // Browsers grant this only in response to a user's gesture; otherwise the promise rejects for
  // the caller.
  useImperativeHandle(ref, () => ({ presentFullscreen: async () => video.current?.requestFullscreen() }), []);
  // The event fires on the way in and on the way out; comparing the elements tells which.
  const reportFullscreen = useEffectEvent(() =>
    onFullscreenChange?.(document.fullscreenElement === video.current),
  );
  useEffect(() => {
    const mounted = new AbortController();
    video.current?.addEventListener('fullscreenchange', () => reportFullscreen(), { signal: mounted.signal });
    // Aborting the signal removes the listener, so no reference to the function is needed.
    return () => mounted.abort();
  }, []);

  return (
    <View aria-hidden style={style}>
      <video
        ref={video}
        src={address}
        autoPlay={isPlaying}
        loop={repeat}
        muted={muted}
        onEnded={({ currentTarget }) => {
          // A looping video does not fire `ended`, so this concerns one that plays once. It is
          // rewound before `onEnd` hears of it.
          currentTarget.currentTime = 0;
          onEnd?.();
        }}
        playsInline
        style={{ ...filling, objectFit: contentFit }}
        onLoadedData={onLoad}
        onError={onError}
      />
    </View>
  );
}

const filling: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };
