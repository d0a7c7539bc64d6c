/*
 * Drives an offset that slides to -90 and back to 0, first 2.5 seconds after mounting and again
 * when triggerPeek turns true. Both effects read shouldPeek through a ref, so a change of it alone
 * starts nothing.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useLatest } from '@/platform/utils/useLatest';

const FIRST_PEEK_DELAY_MS = 2500;
const PEEK_OFFSET = -90;
const easing = Easing.bezier(0.31, 0.06, 0.43, 0.98);

function peek(offset: Animated.Value) {
  const slide = (toValue: number) =>
    Animated.timing(offset, { toValue, duration: 500, easing, useNativeDriver: true });
  Animated.sequence([slide(PEEK_OFFSET), slide(0)]).start();
}

/** An offset that nudges a strip sideways, to show that it can be swiped. */
export function usePeek(shouldPeek: boolean, triggerPeek: boolean): Animated.Value {
  const offset = useAnimatedValue(0);
  const mayPeek = useLatest(shouldPeek);
  const wasTriggered = useRef(triggerPeek);

  useEffect(() => {
    if (!mayPeek.current) return;
    const timer = setTimeout(() => peek(offset), FIRST_PEEK_DELAY_MS);
    return () => clearTimeout(timer);
  }, [offset, mayPeek]);

  useEffect(() => {
    // Only a turn from false to true counts: mounting with triggerPeek already true plays nothing
    // here.
    if (triggerPeek && !wasTriggered.current && mayPeek.current) peek(offset);
    wasTriggered.current = triggerPeek;
  }, [offset, mayPeek, triggerPeek]);

  return offset;
}
