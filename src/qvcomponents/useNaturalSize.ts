import { useEffect, useState } from 'react';
import { Image, type ImageSize } from 'react-native';
import { doNothing } from '@/foundation/utils/noop';

/** A picture's own size. That of an earlier picture stays until the next is known. */
export function useNaturalSize(uri: string | undefined): ImageSize | undefined {
  const [size, setSize] = useState<ImageSize>();

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    // In a browser the size comes only through callbacks.
    Image.getSize(uri, (width, height) => isCurrent && setSize({ width, height }), doNothing);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return size;
}
