import {
  Image as ExpoImage,
  type ImageErrorEventData,
  type ImageLoadEventData,
  type ImageProps,
} from 'expo-image';
import { useState } from 'react';
import { useReconnection } from '@/platform/network/useReconnection';

export type { ImageProps } from 'expo-image';

/** A cached picture. Without `alt` it is decoration, which screen readers skip. */
export function Image({ alt = '', onError, onLoad, ...props }: ImageProps) {
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  // A view asks for its picture only once, and would stay blank after a moment without a connection.
  useReconnection(attempt === failedAttempt, () => setAttempt(attempt + 1));

  const handleError = (event: ImageErrorEventData) => {
    // One failure may be the moment's. Only the second counts.
    if (attempt === 1) return setAttempt(2);
    setFailedAttempt(attempt);
    onError?.(event);
  };

  // In a list's cell that is used again, the next picture can load where the last one has failed.
  const handleLoad = (event: ImageLoadEventData) => {
    if (failedAttempt !== undefined) setFailedAttempt(undefined);
    onLoad?.(event);
  };

  // A browser would end a swipe by carrying off a copy of the picture.
  return (
    <ExpoImage
      key={attempt}
      draggable={false}
      cachePolicy="memory-disk"
      accessible={alt !== ''}
      accessibilityLabel={alt}
      onError={handleError}
      onLoad={handleLoad}
      {...props}
    />
  );
}
