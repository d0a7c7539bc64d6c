import { useCallback, useRef } from 'react';
import { useScreenReader } from '@/platform/accessibility/settings';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * Calls `close` a while after each opening, unless a screen reader is still reading. What opens while its screen is out
 * of view shows, and counts, once the shopper is back. Gives the function that keeps this opening from closing.
 */
export function useAutoClose(isOpen: boolean, close: () => void, delay: number): () => void {
  const isReadOut = useScreenReader();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const clearTimer = useCallback(() => clearTimeout(timer.current), []);

  const latestClose = useLatest(close);
  useWhileInView(isOpen && !isReadOut, () => {
    timer.current = setTimeout(() => latestClose.current(), delay);
    return clearTimer;
  });

  return clearTimer;
}
