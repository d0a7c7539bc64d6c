/*
 * Types the appearance of a category line, which `CategoryLineProps` extends with accessories and
 * press handling.
 */
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface CategoryLook {
  title?: string;
  image?: ImageSourcePropType;
  showImage?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  underlayColor?: string;
}
