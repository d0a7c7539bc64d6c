import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductImage } from '@/commerce/records/product';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { Image } from '@/platform/image/Image';
import { useReconnection } from '@/platform/network/useReconnection';

/** A square picture across the page. The page closes up for as long as it cannot be loaded. */
export function HomeProductImage({ imageData }: { imageData?: Partial<ProductImage> }) {
  const [hasFailed, setFailed] = useState(false);
  useReconnection(hasFailed, () => setFailed(false));
  if (!imageData?.uri || hasFailed) return null;
  return (
    <Image
      source={{ uri: imageData.uri }}
      alt={imageData.alt}
      contentFit="cover"
      style={styles.image}
      onError={() => setFailed(true)}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: SCREEN_WIDTH, height: SCREEN_WIDTH },
});
