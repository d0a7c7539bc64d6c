import { Asset } from 'expo-asset';
import { type CSSProperties, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

export function Video({ source, paused = false, style, onLoad, onError }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const address = typeof source === 'string' ? source : Asset.fromModule(source).uri;

  useEffect(() => {
    if (paused) video.current?.pause();
    // `play` also rejects when a pause overtakes it; real failures arrive through `onError`.
    else video.current?.play().catch(() => undefined);
  }, [paused]);

  return (
    <View aria-hidden style={style}>
      <video
        ref={video}
        src={address}
        autoPlay={!paused}
        loop
        muted
        playsInline
        style={cover}
        onLoadedData={onLoad}
        onError={onError}
      />
    </View>
  );
}

const cover: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };
