import { useScreenReader } from './settings';
import { useMayMove } from './useMayMove';

/** Whether a slide may give way to the next by itself. While a screen reader is on, it may be reading that slide. */
export function useMayMoveOn(): boolean {
  const mayMove = useMayMove();
  const isReadOut = useScreenReader();
  return mayMove && !isReadOut;
}
