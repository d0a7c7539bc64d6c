import type { ReactNode } from 'react';
import type { Animated, StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface HeaderComponentProps {
  title?: string;
  customTitle?: () => ReactNode;
  /** The title becomes the bag's, with its item count. */
  isCartScreen?: boolean;
  /** The serif title in place of the upper-case one. */
  displayTitle?: boolean;
  titleStyles?: StyleProp<TextStyle>;
  animatedTextStyles?: Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  /** Light icons, for a dark page. */
  inverseTopBar?: boolean;
  /** A pale ground under the buttons, where any picture can pass. */
  isOverPicture?: boolean;
  hideBackButton?: boolean;
  /** Called in place of going back. */
  backButtonHandler?: () => void;
  hideRightActions?: boolean;
  showBottomBorder?: boolean;
  paddingHorizontal?: number;
  containerStyles?: StyleProp<ViewStyle>;
  animatedStyles?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  contentStyles?: StyleProp<ViewStyle>;
}
