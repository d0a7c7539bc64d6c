import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useDebouncedCallback } from './useDebouncedCallback';

/** Opens something once a burst of presses has paused for `wait` ms, unless the shopper has left the screen by then. */
export function useDebouncedOpening<Args extends unknown[]>(
  open: (...args: Args) => unknown,
  wait: number,
): (...args: Args) => void {
  const hasLeft = useHasLeft();
  return useDebouncedCallback((...args: Args) => {
    if (!hasLeft()) open(...args);
  }, wait);
}
