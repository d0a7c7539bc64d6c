import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { Image } from '@/platform/image/Image';
import { groundOf } from './groundOf';
import { contentFitOf } from './layout';

interface PictureProps {
  uri: string | undefined;
  resizeMode?: string;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Among what is drawn over the picture. */
  words?: InboxBlock[];
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** A box filled by a picture. It keeps its size and its children when the picture is missing. */
export function Picture({ uri, resizeMode, style, imageStyle, words, children }: PictureProps) {
  return (
    <View style={[styles.box, style]}>
      <Image
        source={uri}
        contentFit={contentFitOf(resizeMode)}
        style={[StyleSheet.absoluteFill, groundOf(words), imageStyle]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
