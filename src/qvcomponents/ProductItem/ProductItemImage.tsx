import { type ReactNode, useState } from 'react';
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
  const [size, setSize] = useState<{ width: number; height: number }>();
  if (renderImage) return renderImage();

  const source = images?.find(({ uri }) => uri) ?? image;
  if (!source) return null;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (typeof source !== 'object' || !('uri' in source) || !source.uri) return;
    Image.getSize(
      source.uri,
      (width, height) =>
        setSize({ width: layout.width, height: Math.round((layout.width * height) / width) }),
      () => {},
    );
  };

  return (
    <View onLayout={imageStyle ? undefined : measure} style={[styles.block, imageContainerStyle]}>
      <Image source={source} resizeMode="contain" style={[size, imageStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
});
