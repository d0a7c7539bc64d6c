interface Touch {
  nativeEvent: { pageX: number; pageY: number };
  target: unknown;
}

const DOUBLE_TAP_MS = 350;
/** How far apart the two taps can land. */
const REACH = 40;

let lastTouch = { at: Number.NEGATIVE_INFINITY, pageX: 0, pageY: 0, view: {} };
let changedAt = Number.NEGATIVE_INFINITY;

/** To be called when a screen, modal or sheet comes up or goes. */
export const noteChange = () => {
  changedAt = Date.now();
};

const hasGone = (view: { isConnected?: boolean }) => view.isConnected === false;

function isMeantForTheViewBefore({ nativeEvent, target }: Touch): boolean {
  const { pageX, pageY } = nativeEvent;
  const first = lastTouch;
  lastTouch = { at: Date.now(), pageX, pageY, view: Object(target) };
  return (
    lastTouch.at - first.at < DOUBLE_TAP_MS &&
    Math.hypot(pageX - first.pageX, pageY - first.pageY) < REACH &&
    (changedAt >= first.at || hasGone(first.view))
  );
}

/**
 * For the root view, which takes the second tap of a double one when the first has put something else under the finger.
 * It would confirm a question that nobody has read, or remove the next line of a list as well.
 */
export const doubleTapGuard = { onStartShouldSetResponderCapture: isMeantForTheViewBefore };
