import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';

/** For the step after a save. A shopper who is elsewhere by then stays there, and only the form closes. */
export function useLeaveForm(leave: () => unknown): () => void {
  const hasLeft = useHasLeft();
  const closeForm = useCloseScreen();
  return () => void (hasLeft() ? closeForm() : leave());
}
