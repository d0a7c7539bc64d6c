/*
 * Draws underlined text that acts as a button, and reports the press to monitoring when it has a
 * name for it.
 */
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
} from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { storeStyles } from './storeStyles';

export interface StoreLinkProps
  extends Pick<PressableProps, 'aria-label' | 'aria-expanded' | 'accessibilityHint' | 'style'> {
  text: string;
  onPress: () => unknown;
  textStyle?: StyleProp<TextStyle>;
  /** The name under which the performance monitor records the press. */
  dtActionName?: string;
}

/**
 * A given `style` replaces the default one, so a caller that passes its own loses `alignSelf`, and
 * in a column the touch area may then stretch beyond the text.
 */
export function StoreLink({
  text,
  onPress,
  textStyle,
  dtActionName,
  style = styles.link,
  ...props
}: StoreLinkProps) {
  const press = () => {
    // Reported first, so the press is recorded even if the handler throws.
    if (dtActionName) reportTouch(dtActionName);
    onPress();
  };

  return (
    <Pressable role="button" hitSlop={6} {...props} onPress={press} style={style}>
      <Text style={[storeStyles.text, storeStyles.underlined, textStyle]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
