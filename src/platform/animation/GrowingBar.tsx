/*
 * Shows a share of the bar as a horizontal scale, set through a handle instead of props, so that
 * neither a new share nor its growth needs a render.
 */
import { noop } from 'es-toolkit/function/noop';
import { useImperativeHandle, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { GrowingBarProps } from './types';

/** A bar that grows from its left, without being drawn anew. */
export function GrowingBar({ ref, style }: GrowingBarProps) {
  const [scaleX] = useState(() => new Animated.Value(0));

  useImperativeHandle(
    ref,
    () => ({
      show(share, growth) {
        // This also stops a growth still running, so a new call needs no stop before it. During a
        // delay the bar stays at this share.
        scaleX.setValue(share);
        if (!growth) return noop;
        const { curve, ...timing } = growth;
        const animation = Animated.timing(scaleX, {
          ...timing,
          toValue: 1,
          easing: Easing.bezier(...curve),
          useNativeDriver: true,
          isInteraction: false,
        });
        animation.start();
        return () => animation.stop();
      },
    }),
    [scaleX],
  );

  return <Animated.View style={[styles.bar, style, { transform: [{ scaleX }] }]} />;
}

/**
 * A scale works from the centre by default, which would grow the bar both ways.
 */
const styles = StyleSheet.create({ bar: { transformOrigin: 'left' } });
