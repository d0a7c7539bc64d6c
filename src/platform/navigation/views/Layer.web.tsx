/*
 * Draws one absolutely placed div that can slide in, act as a modal dialog and go inert while
 * something covers it. The layout effect starts the entrance before the first paint. The focus
 * handler keeps the last focused element in a ref, and the second effect returns focus to it when
 * the layer is uncovered, so the div has to stay mounted for that memory to last.
 */
import {
  type CSSProperties,
  type FocusEvent,
  type KeyboardEvent,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import type { LayerProps } from './types';

const DEFAULT_SLIDE_MS = 350;
const SHEET_TOP_GAP = 54;

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  outline: 0,
};
/**
 * The shadow's huge spread dims whatever shows outside the sheet, including the 54-pixel gap above
 * it.
 */
const sheet: CSSProperties = {
  ...fill,
  top: SHEET_TOP_GAP,
  overflow: 'hidden',
  borderRadius: '10px 10px 0 0',
  boxShadow: '0 0 0 200vmax rgba(0, 0, 0, 0.4)',
};
/** Unlike `display`, these leave a hidden screen its scroll position. The browser lays it out again only once it shows. */
const invisible: CSSProperties = { visibility: 'hidden', contentVisibility: 'hidden' };

export function Layer({ covered, hidden, entrance, dialog, backgroundColor, children }: LayerProps) {
  const element = useRef<HTMLDivElement>(null);
  const lastFocused = useRef<HTMLElement>(null);
  // Holds the entrance of the first render, since the slide runs on mount only and later values
  // must not restart it.
  const firstEntrance = useRef(entrance);

  useLayoutEffect(() => {
    const way = firstEntrance.current;
    if (!way || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const animation = element.current?.animate(
      { transform: [way.axis === 'x' ? 'translateX(100%)' : 'translateY(100%)', 'none'] },
      { duration: way.slide?.duration ?? DEFAULT_SLIDE_MS, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' },
    );
    return () => animation?.cancel();
  }, []);

  const isDialog = dialog !== undefined;
  useEffect(() => {
    // Focus counts as lost when it fell back to the body or sits in an inert subtree. Focus that
    // is anywhere else is left alone.
    const focused = document.activeElement;
    const focusIsLost = focused === document.body || focused?.closest('[inert]');
    if (covered || !focusIsLost) return;
    const target = lastFocused.current ?? (isDialog ? element.current : null);
    target?.focus({ preventScroll: true });
  }, [covered, isDialog]);

  const dialogProps = dialog && {
    role: 'dialog',
    'aria-modal': true,
    'aria-label': dialog.label,
    tabIndex: -1,
    // The keyboard's form of the swipe that closes a sheet.
    onKeyDown: ({ key }: KeyboardEvent) => key === 'Escape' && dialog.onDismiss?.(),
  };
  const focusProps = {
    onFocus: ({ target }: FocusEvent<HTMLElement>) => {
      lastFocused.current = target;
    },
  };

  return (
    <div
      ref={element}
      inert={covered}
      aria-hidden={covered || undefined}
      style={{ ...(dialog?.sheet ? sheet : fill), backgroundColor, ...(hidden && invisible) }}
      {...focusProps}
      {...dialogProps}
    >
      {children}
    </div>
  );
}
