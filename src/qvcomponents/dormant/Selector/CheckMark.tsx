/*
 * Draws a tick without an image: a 17 by 10 box with only its left and bottom borders, turned 45
 * degrees counterclockwise.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export function CheckMark({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.tick, style]} />;
}

const styles = StyleSheet.create({
  tick: {
    width: 17,
    height: 10,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    borderColor: 'black',
    transform: [{ rotate: '-45deg' }],
  },
});
