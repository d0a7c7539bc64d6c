import { useModals } from '@/framework/modals/useModals';

/** Gives a function that shows the icon chooser, and settles when that has closed. */
export function useChangeAppIconModal(): () => Promise<void> {
  const { showModal } = useModals();
  return () => showModal(import('./chooser/ChangeAppIconModal').then((code) => code.ChangeAppIconModal));
}
