import { useIsInView } from '@/platform/navigation/InViewContext';
import { useReducedMotion } from './settings';

/** Whether what moves by itself may do so: its screen is in view, and the user has not asked for less motion. */
export function useMayMove(): boolean {
  const isInView = useIsInView();
  const isReduced = useReducedMotion();
  return isInView && !isReduced;
}
