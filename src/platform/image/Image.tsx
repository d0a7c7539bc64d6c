import { Image as ExpoImage, type ImageProps } from 'expo-image';

export type { ImageProps } from 'expo-image';

/** A cached picture. Without `alt` it is decoration, which screen readers skip. */
export function Image({ alt = '', ...props }: ImageProps) {
  // A browser would end a swipe by carrying off a copy of the picture.
  return (
    <ExpoImage
      draggable={false}
      cachePolicy="memory-disk"
      accessible={alt !== ''}
      accessibilityLabel={alt}
      {...props}
    />
  );
}
