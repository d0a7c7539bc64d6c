/*
 * Draws one category as a pressable row with an optional image, a title that takes the free width,
 * and optional accessories at the end. The whole row is a single link, which takes `title` as its
 * accessible name unless a label is given. The look comes from `CategoryLook`, and the caller's
 * styles follow the built-in ones and so override them.
 */
import { memo, type ReactNode } from 'react';
import {
  type AccessibilityRole,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { textSize } from '@/foundation/theme/textSize';
import { TouchableHighlightLink } from '@/qvcomponents/touchableLinks';
import type { CategoryLook } from './types';

export interface CategoryLineProps extends CategoryLook {
  accessorySrc?: ImageSourcePropType;
  showAccessory?: boolean;
  accessoryStyle?: StyleProp<ImageStyle>;
  /**
   * Drawn after the `accessorySrc` image, not in its place, and not affected by `showAccessory`.
   */
  renderAccessory?: () => ReactNode;
  href?: string;
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  /**
   * Receives the line's own props as passed, without the defaults, so one handler can serve many
   * lines and tell them apart.
   */
  onPress?: (props: CategoryLineProps) => void;
}

export const CategoryLine = memo(function CategoryLine(props: CategoryLineProps) {
  const {
    title,
    image,
    showImage = true,
    accessorySrc,
    showAccessory = true,
    underlayColor = '#eee',
  } = props;
  return (
    <TouchableHighlightLink
      href={props.href}
      accessibilityLabel={props.accessibilityLabel ?? title}
      accessibilityRole={props.accessibilityRole ?? 'link'}
      underlayColor={underlayColor}
      onPress={() => props.onPress?.(props)}
      style={[CategoryLineStyles.line, props.style]}
    >
      <View style={CategoryLineStyles.content}>
        {showImage && image ? <Image source={image} style={props.imageStyle} /> : null}
        <Text style={[CategoryLineStyles.title, props.titleStyle]}>{title}</Text>
        {showAccessory && accessorySrc ? (
          <Image source={accessorySrc} resizeMode="contain" style={props.accessoryStyle} />
        ) : null}
        {props.renderAccessory?.()}
      </View>
    </TouchableHighlightLink>
  );
});

export const CategoryLineStyles = StyleSheet.create({
  line: {
    backgroundColor: 'white',
    padding: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#cdcdcd',
  },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1, fontSize: textSize.lead, fontWeight: '500', marginLeft: 10 },
});
