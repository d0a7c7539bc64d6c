import type { GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MS = 250;
let lastTap = Number.NaN;

/**
 * Whether a press is the second tap of a double one. For Back, which can go through the pages of one screen: of those
 * `doubleTapGuard` hears nothing.
 */
export function isSecondTap(press?: GestureResponderEvent): boolean {
  const { timestamp = Number.NaN } = press?.nativeEvent ?? {};
  const isSecond = timestamp - lastTap < DOUBLE_TAP_MS;
  lastTap = timestamp;
  return isSecond;
}
