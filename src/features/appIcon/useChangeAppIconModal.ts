import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useModals } from '@/framework/modals/useModals';

/** Gives a function that shows the icon chooser, and settles when that has closed. */
export function useChangeAppIconModal(): () => Promise<void> {
  const { showModal } = useModals();
  const { runAlone } = useOneAtATime();
  return () =>
    runAlone('chooser', async () =>
      showModal((await import('./chooser/ChangeAppIconModal')).ChangeAppIconModal),
    );
}
