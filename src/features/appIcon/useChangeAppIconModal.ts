import { useModals } from '@/framework/modals/useModals';

/** Gives a function that shows the icon chooser, and settles when that has closed. */
export function useChangeAppIconModal(): () => Promise<void> {
  const { showModal } = useModals();
  return async () => showModal((await import('./chooser/ChangeAppIconModal')).ChangeAppIconModal);
}
