import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
} from 'react-native';
import { storeStyles } from './storeStyles';

interface Props extends Pick<PressableProps, 'aria-label' | 'aria-expanded' | 'style'> {
  text: string;
  onPress: () => unknown;
  textStyle?: StyleProp<TextStyle>;
}

export function StoreLink({ text, onPress, textStyle, style = styles.link, ...props }: Props) {
  return (
    <Pressable role="button" hitSlop={6} {...props} onPress={() => onPress()} style={style}>
      <Text style={[storeStyles.text, storeStyles.underlined, textStyle]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
