import type { GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MS = 350;
/** How far apart the two taps can land. */
const REACH = 40;

let lastTouch = { at: Number.NEGATIVE_INFINITY, pageX: 0, pageY: 0 };
let changedAt = Number.NEGATIVE_INFINITY;

/** To be called when a screen, modal or sheet comes up or goes. */
export const noteChange = () => {
  changedAt = Date.now();
};

function isMeantForTheViewBefore({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
  const first = lastTouch;
  lastTouch = { at: Date.now(), pageX, pageY };
  return (
    lastTouch.at - first.at < DOUBLE_TAP_MS &&
    changedAt >= first.at &&
    Math.hypot(pageX - first.pageX, pageY - first.pageY) < REACH
  );
}

/**
 * For the root view, which takes the second tap of a double one when the first has brought up something else. It would
 * confirm a question that nobody has read, when the button lies where the finger is.
 */
export const doubleTapGuard = { onStartShouldSetResponderCapture: isMeantForTheViewBefore };
