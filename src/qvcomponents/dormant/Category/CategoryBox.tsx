/*
 * Draws a pressable category tile with an optional picture above a centred title, and hands its
 * own props back when pressed, so that one handler can serve many tiles.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import type { CategoryLook } from '@/qvcomponents/Category/types';

interface CategoryBoxProps extends CategoryLook {
  onPress?: (props: CategoryBoxProps) => void;
}

export const CategoryBox = memo(function CategoryBox(props: CategoryBoxProps) {
  // The defaults apply to the drawing alone: `onPress` receives the props as given, without them.
  // The picture needs both `showImage` and an image.
  const { image, showImage = true, underlayColor = '#eee' } = props;
  return (
    <TouchableHighlight
      accessibilityRole="imagebutton"
      underlayColor={underlayColor}
      onPress={() => props.onPress?.(props)}
      style={[CategoryBoxStyles.box, props.style]}
    >
      <View style={CategoryBoxStyles.content}>
        {showImage && image ? <Image source={image} style={props.imageStyle} /> : null}
        <Text style={[CategoryBoxStyles.title, props.titleStyle]}>{props.title}</Text>
      </View>
    </TouchableHighlight>
  );
});

/**
 * Declared below the component that uses it, which works because the styles are read at rendering,
 * after the module has loaded.
 */
export const CategoryBoxStyles = StyleSheet.create({
  box: { backgroundColor: 'white', padding: 10 },
  content: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 15, fontWeight: '500' },
});
