import { debounce } from 'es-toolkit/function/debounce';
import { type ComponentProps, useEffect, useReducer } from 'react';
import { Animated } from 'react-native';

const REST_MS = 100;

interface ScrollDrivenViewProps extends ComponentProps<typeof Animated.View> {
  scrollY: Animated.Value;
}

/**
 * A view with buttons that moves natively with the scroll position. React Native takes a button to be where it was
 * last drawn, and a press that strays from there for none. So the view is drawn again wherever it comes to rest.
 */
export function ScrollDrivenView({ scrollY, ...props }: ScrollDrivenViewProps) {
  const [, drawAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    const rest = debounce(drawAgain, REST_MS);
    const listener = scrollY.addListener(rest);
    return () => {
      scrollY.removeListener(listener);
      rest.cancel();
    };
  }, [scrollY]);

  return <Animated.View {...props} />;
}
