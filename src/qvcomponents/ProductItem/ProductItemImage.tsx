import { type ReactNode, useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { doNothing } from '@/foundation/utils/noop';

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
  const source = images?.find(({ uri }) => uri) ?? image;
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const [blockWidth, setBlockWidth] = useState(0);
  const [size, setSize] = useState<{ width: number; height: number }>();

  useEffect(() => {
    if (!uri || blockWidth === 0) return;
    let isCurrent = true;
    const fitWidth = (width: number, height: number) => {
      if (isCurrent) setSize({ width: blockWidth, height: Math.round((blockWidth * height) / width) });
    };
    Image.getSize(uri, fitWidth, doNothing);
    return () => {
      isCurrent = false;
    };
  }, [uri, blockWidth]);

  if (renderImage) return renderImage();
  if (!source) return null;

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setBlockWidth(nativeEvent.layout.width);
  return (
    <View onLayout={imageStyle ? undefined : measure} style={[styles.block, imageContainerStyle]}>
      <Image source={source} resizeMode="contain" style={[size, imageStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
});
