/*
 * Draws a floating control at the bottom right that fades in and out with `visible`. The wrapper
 * stays mounted throughout, so the fade can run both ways, and it is shut off from touch and
 * accessibility while hidden. What it contains is the owner's element, component or render
 * function, or else a plain text button.
 */
import {
  type ComponentType,
  createElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
} from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';

export interface BackToTopOptions {
  /**
   * A component type receives `backToTop` as a prop; a ready element is shown as it is and must
   * bring its own press handler.
   */
  BackToTopComponent?: ReactElement | ComponentType<{ backToTop: () => void }>;
  renderBackToTopButton?: (backToTop: () => void) => ReactNode;
  backToTopText?: string;
  backToTopTextStyle?: StyleProp<TextStyle>;
  backToTopButtonStyle?: StyleProp<ViewStyle>;
  BackToTopStyle?: StyleProp<ViewStyle>;
  backToTopContainerStyle?: StyleProp<ViewStyle>;
}

interface Props extends BackToTopOptions {
  visible: boolean;
  backToTop: () => void;
}

function BackToTopButton({ BackToTopComponent, backToTop, ...props }: Props) {
  // This test has to come first: an element is truthy as well, and `createElement` cannot take one
  // as its type.
  if (isValidElement(BackToTopComponent)) return BackToTopComponent;
  if (BackToTopComponent) return createElement(BackToTopComponent, { backToTop });
  if (props.renderBackToTopButton) return props.renderBackToTopButton(backToTop);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={backToTop}
      style={[styles.button, props.backToTopButtonStyle]}
    >
      <Text style={props.backToTopTextStyle}>{props.backToTopText ?? 'Top'}</Text>
    </TouchableOpacity>
  );
}

export function BackToTop(props: Props) {
  const { visible } = props;
  const opacity = useAnimatedValue(0);

  // A change of `visible` first stops the running fade, then starts a new one from the opacity
  // reached so far.
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: visible ? 1 : 0, useNativeDriver: true });
    fade.start();
    return () => fade.stop();
  }, [opacity, visible]);

  // `BackToTopStyle` replaces `backToTopContainerStyle` and is not merged with it. The animated
  // opacity comes after both, so neither can override it.
  return (
    <Animated.View
      aria-hidden={!visible}
      style={[
        styles.container,
        props.BackToTopStyle ?? props.backToTopContainerStyle,
        { opacity },
        !visible && styles.hidden,
      ]}
    >
      <BackToTopButton {...props} />
    </Animated.View>
  );
}

/**
 * An invisible view would still catch touches over the list, hence `hidden` turns pointer events
 * off.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', right: 30, bottom: 30, zIndex: 1 },
  hidden: { pointerEvents: 'none' },
  button: { backgroundColor: '#eee', padding: 10 },
});
