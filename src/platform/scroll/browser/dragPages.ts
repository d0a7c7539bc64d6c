import { watchMouseDrag } from './watchMouseDrag';

/** The innermost view around `element` that has more to show when dragged by `distance`. */
function findScroller(element: Element | null, distance: number): Element | undefined {
  if (!element) return undefined;
  const { scrollTop, scrollHeight, clientHeight } = element;
  const room = distance > 0 ? scrollTop : scrollHeight - clientHeight - scrollTop;
  const scrolls = room >= 1 && /auto|scroll/.test(getComputedStyle(element).overflowY);
  return scrolls ? element : findScroller(element.parentElement, distance);
}

/**
 * Makes a mouse drag scroll the page under it, as a finger's does, and not select its text. Views with a drag
 * of their own are asked first, and a page at its end leaves the drag to sheets and to pull to refresh.
 */
export function dragPages(root: HTMLElement, signal: AbortSignal): void {
  let page: Element | undefined;
  let startOffset = 0;

  root.style.userSelect = 'none';
  root.style.setProperty('-webkit-user-select', 'none');
  watchMouseDrag(
    root,
    {
      axis: 'y',
      onStart(distance, pressed) {
        page = findScroller(pressed instanceof Element ? pressed : null, distance);
        startOffset = page?.scrollTop ?? 0;
        return page !== undefined;
      },
      onMove(distance) {
        if (page) page.scrollTop = startOffset - distance;
      },
      onEnd() {
        page = undefined;
      },
    },
    signal,
  );
}
