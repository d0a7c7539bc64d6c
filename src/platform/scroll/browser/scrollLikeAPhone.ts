import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { snaps, snapTarget } from './snapTarget';
import { watchMouseDrag } from './watchMouseDrag';

/** With no movement for this long, a scroll has come to rest. */
const REST_MS = 120;

const scrollEvent = (node: HTMLElement) =>
  ({
    nativeEvent: {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
    },
    timeStamp: Date.now(),
  }) as NativeSyntheticEvent<NativeScrollEvent>;

/** Adds what a browser's scrolling lacks: dragging, snapping, and the drag and momentum events. */
export function scrollLikeAPhone(
  node: HTMLElement,
  getProps: () => ScrollViewProps,
  signal: AbortSignal,
): void {
  const { horizontal, contentOffset } = getProps();
  const offset = horizontal ? 'scrollLeft' : 'scrollTop';
  const extent = () => {
    const viewport = horizontal ? node.clientWidth : node.clientHeight;
    return { viewport, maxOffset: (horizontal ? node.scrollWidth : node.scrollHeight) - viewport };
  };

  let phase: 'resting' | 'dragging' | 'gliding' = 'resting';
  let isHeld = false;
  let lastInputAt = -Infinity;
  // Not read from the node: that would lay the page out once for every scroll view that mounts.
  let restOffset = contentOffset?.[horizontal ? 'x' : 'y'] ?? 0;
  let startOffset = 0;
  let steps = 0;
  let timer: number | undefined;

  function beginDrag(from: number) {
    phase = 'dragging';
    startOffset = from;
    getProps().onScrollBeginDrag?.(scrollEvent(node));
  }

  function endDrag() {
    const props = getProps();
    phase = 'gliding';
    props.onScrollEndDrag?.(scrollEvent(node));
    props.onMomentumScrollBegin?.(scrollEvent(node));
    const target = snapTarget(props, extent(), startOffset, node[offset]);
    if (target !== node[offset]) node.scroll({ [horizontal ? 'left' : 'top']: target, behavior: 'smooth' });
    awaitRest();
  }

  function rest() {
    if (isHeld) return;
    if (phase === 'dragging') return endDrag();
    // As on a phone, an animated `scrollTo` ends with the event and a jump does not.
    const hasGlided = phase === 'gliding' || steps > 2;
    phase = 'resting';
    steps = 0;
    restOffset = node[offset];
    if (hasGlided) getProps().onMomentumScrollEnd?.(scrollEvent(node));
  }

  function awaitRest() {
    window.clearTimeout(timer);
    // After a busy spell the timer runs before the scroll's next step, so a frame is given to that.
    const waitedAt = node[offset];
    timer = window.setTimeout(() => {
      requestAnimationFrame(() => !signal.aborted && node[offset] === waitedAt && rest());
    }, REST_MS);
  }

  const listen = (type: string, listener: () => void) =>
    node.addEventListener(type, listener, { signal, passive: true });
  const noteInput = () => {
    lastInputAt = performance.now();
  };
  listen('wheel', noteInput);
  listen('keydown', noteInput);
  listen('touchmove', () => {
    noteInput();
    isHeld = true;
  });
  for (const type of ['touchend', 'touchcancel']) {
    listen(type, () => {
      isHeld = false;
      awaitRest();
    });
  }
  listen('scroll', () => {
    steps += 1;
    if (phase !== 'dragging' && performance.now() - lastInputAt < REST_MS) beginDrag(restOffset);
    awaitRest();
  });

  watchMouseDrag(
    node,
    {
      axis: horizontal ? 'x' : 'y',
      onStart(distance) {
        const props = getProps();
        // What is at its top can only be pulled down to refresh.
        if (props.refreshControl && distance > 0 && node[offset] <= 0) return false;
        // An ordinary page is left to `dragPages`, which lets pull to refresh go first.
        isHeld =
          props.scrollEnabled !== false && Boolean(horizontal || snaps(props)) && extent().maxOffset > 0;
        if (isHeld) beginDrag(node[offset]);
        return isHeld;
      },
      onMove(distance) {
        node[offset] = startOffset - distance;
      },
      onEnd() {
        isHeld = false;
        endDrag();
      },
    },
    signal,
  );
}
