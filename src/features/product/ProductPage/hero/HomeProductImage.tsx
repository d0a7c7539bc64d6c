import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductImage } from '@/commerce/records/product';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { awaited } from '@/platform/image/awaited';
import { Image } from '@/platform/image/Image';

/** A square picture across the page. The page closes up for as long as it cannot be loaded. */
export function HomeProductImage({ imageData }: { imageData?: Partial<ProductImage> }) {
  const [hasFailed, setFailed] = useState(false);
  if (!imageData?.uri) return null;
  return (
    <Image
      source={{ uri: imageData.uri }}
      alt={hasFailed ? undefined : imageData.alt}
      contentFit="cover"
      style={[styles.image, hasFailed && awaited]}
      onLoad={() => hasFailed && setFailed(false)}
      onError={() => setFailed(true)}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: SCREEN_WIDTH, height: SCREEN_WIDTH },
});
