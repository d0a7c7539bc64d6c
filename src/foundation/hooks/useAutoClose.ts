import { useCallback, useEffect, useRef } from 'react';
import { useScreenReader } from '@/platform/accessibility/settings';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * Calls `close` a while after each opening, unless a screen reader is still reading. What opens while its screen is out
 * of view shows, and counts, once the shopper is back. Gives the function that keeps this opening from closing.
 */
export function useAutoClose(isOpen: boolean, close: () => void, delay: number): () => void {
  const latestClose = useLatest(close);
  const isReadOut = useScreenReader();
  const isInView = useIsInView();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const clearTimer = useCallback(() => clearTimeout(timer.current), []);

  useEffect(() => {
    if (!isOpen || isReadOut || !isInView) return;
    timer.current = setTimeout(() => latestClose.current(), delay);
    return clearTimer;
  }, [isOpen, isReadOut, isInView, latestClose, delay, clearTimer]);

  return clearTimer;
}
