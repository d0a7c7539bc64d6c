/*
 * Shows a product's picture from a list, a single source or the caller's own renderer. Unless the
 * caller styles the picture, its natural size is looked up and turned into an aspect ratio.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useNaturalSize } from '@/qvcomponents/useNaturalSize';

export interface ProductItemImageProps {
  images?: { uri?: string }[];
  image?: ImageSourcePropType;
  /** Without it the picture fills the width at its own aspect ratio. */
  imageStyle?: StyleProp<ImageStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  renderImage?: () => ReactNode;
}

export function ProductItemImage({
  images,
  image,
  imageStyle,
  imageContainerStyle,
  renderImage,
}: ProductItemImageProps) {
  // The first entry with a non-empty address wins; `image` serves only when there is none.
  const source = images?.find(({ uri }) => uri) ?? image;
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  // A hook must run on every drawing, so it stands before the early returns and gets undefined
  // when no size is needed.
  const size = useNaturalSize(imageStyle || renderImage ? undefined : uri);

  if (renderImage) return renderImage();
  if (!source) return null;

  // A picture of 600 by 300 gets a ratio of 2, so its height is half its width.
  const filling: ImageStyle | undefined = size && { width: '100%', aspectRatio: size.width / size.height };
  return (
    <View style={[styles.block, imageContainerStyle]}>
      <Image source={source} resizeMode="contain" style={imageStyle ?? filling} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
});
