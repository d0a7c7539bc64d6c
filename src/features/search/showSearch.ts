import type { Modals } from '@/framework/modals/useModals';

/** Shows the search, whose code loads on first use. */
export async function showSearch(modals: Modals): Promise<void> {
  await modals.showModal(import('./Search').then((code) => code.Search));
}
