import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { Image, type ImageSize } from 'react-native';

// In a browser the size comes only through callbacks.
const getNaturalSize = (uri: string) =>
  new Promise<ImageSize>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

/** A picture's own size. That of an earlier picture stays until the next is known. */
export function useNaturalSize(uri: string | undefined): ImageSize | undefined {
  return useQuery({
    queryKey: ['picture-size', uri],
    queryFn: uri ? () => getNaturalSize(uri) : skipToken,
    placeholderData: keepPreviousData,
  }).data;
}
