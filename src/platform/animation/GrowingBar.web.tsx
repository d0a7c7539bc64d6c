/*
 * Sets the bar's scale on the element itself and grows it with the Web Animations API, so that
 * React renders nothing.
 */
import { noop } from 'es-toolkit/function/noop';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GrowingBarProps } from './types';

/** Left to the browser, which moves it beside the script. `Animated` would draw the page anew for each frame. */
export function GrowingBar({ ref, style }: GrowingBarProps) {
  const bar = useRef<View & HTMLElement>(null);

  useImperativeHandle(
    ref,
    () => ({
      show(share, growth) {
        const element = bar.current;
        if (!element) return noop;
        // A growth that has ended still holds its last frame over the inline style, so it has to
        // go before the new share can show.
        for (const earlier of element.getAnimations()) earlier.cancel();
        element.style.transform = `scaleX(${share})`;
        if (!growth) return noop;
        const { curve, ...timing } = growth;
        // With only an end frame given, the browser starts from the inline scale. The fill keeps
        // the full width afterwards.
        const animation = element.animate(
          { transform: 'scaleX(1)' },
          { ...timing, easing: `cubic-bezier(${curve})`, fill: 'forwards' },
        );
        // This drops the fill too, so the bar falls back to the share it began at.
        return () => animation.cancel();
      },
    }),
    [],
  );

  return <View ref={bar} style={[styles.bar, style]} />;
}

const styles = StyleSheet.create({ bar: { transformOrigin: 'left' } });
