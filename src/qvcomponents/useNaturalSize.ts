import { useEffect, useState } from 'react';
import { Image, type ImageSize } from 'react-native';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';

// In a browser the size comes only through callbacks.
const getNaturalSize = (uri: string) =>
  new Promise<ImageSize>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

/** A picture's own size. That of an earlier picture stays until the next is known. */
export function useNaturalSize(uri: string | undefined): ImageSize | undefined {
  const [size, setSize] = useState<ImageSize>();

  useEffect(() => {
    if (uri) return followRequest(getNaturalSize(uri), setSize, doNothing);
  }, [uri]);

  return size;
}
