import { useCallback } from 'react';
import { askForScreen } from '@/framework/navigator/askForScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useDebouncedCallback } from './useDebouncedCallback';

/**
 * Opens something once a burst of presses has paused for `wait` ms, unless the shopper has left the screen by then or
 * has pressed what leads elsewhere.
 */
export function useDebouncedOpening<Args extends unknown[]>(
  open: (...args: Args) => unknown,
  wait: number,
): (...args: Args) => void {
  const hasLeft = useHasLeft();
  const openAfterPause = useDebouncedCallback((isOvertaken: () => boolean, ...args: Args) => {
    if (!hasLeft() && !isOvertaken()) open(...args);
  }, wait);

  return useCallback((...args: Args) => openAfterPause(askForScreen(), ...args), [openAfterPause]);
}
