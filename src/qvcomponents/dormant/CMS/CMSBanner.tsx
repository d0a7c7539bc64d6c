import { useState } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import type { CmsInstance } from '@/commerce/cms/types';
import { doNothing } from '@/foundation/utils/noop';
import { linking } from '@/platform/linking/linking';
import { TouchableOpacityLink } from '@/qvcomponents/dormant/touchableLinks';

interface BannerImage {
  path: string;
  /** The natural size, for the aspect ratio. */
  width?: number;
  height?: number;
}

interface BannerInstance extends CmsInstance {
  'Retina-Image'?: BannerImage;
  Image?: BannerImage;
  Title?: string;
  Link?: string;
}

export interface CMSBannerOptions {
  /** Takes the press of a linked banner, whose link is then not opened. */
  onPress?: (instance: BannerInstance) => void;
  imageWidth?: number;
  imageHeight?: number;
  imageContainerStyle?: StyleProp<ViewStyle>;
  getAccessibilityLabel?: (instance: BannerInstance) => string;
  /** Lets a screen reader find the banners without a link too. */
  accessible?: boolean;
}

/** One content instance as a picture, which is as wide as its frame unless told otherwise. */
export function CMSBanner({ instance, onPress, ...props }: CMSBannerOptions & { instance: BannerInstance }) {
  const [frameWidth, setFrameWidth] = useState(0);
  const { Link, 'Retina-Image': retinaImage } = instance;
  const picture = retinaImage ?? instance.Image;
  if (!picture) return null;

  const width = props.imageWidth || frameWidth;
  const proportional = picture.width && picture.height && (width * picture.height) / picture.width;
  const height = props.imageHeight ?? (proportional || frameWidth);
  const label = props.getAccessibilityLabel ? props.getAccessibilityLabel(instance) : instance.Title;
  // A link speaks for its picture.
  const speaksItself = Boolean(props.accessible && !Link);

  const image = (
    <Image
      accessible={speaksItself}
      role={speaksItself ? 'img' : undefined}
      accessibilityLabel={speaksItself ? label : undefined}
      source={{ uri: picture.path }}
      resizeMode="contain"
      style={{ width, height }}
    />
  );

  return (
    <View
      onLayout={({ nativeEvent }) => setFrameWidth(nativeEvent.layout.width)}
      style={props.imageContainerStyle}
    >
      {Link ? (
        <TouchableOpacityLink
          aria-label={label}
          onPress={() => (onPress ? onPress(instance) : linking.openURL(Link).catch(doNothing))}
        >
          {image}
        </TouchableOpacityLink>
      ) : (
        image
      )}
    </View>
  );
}
