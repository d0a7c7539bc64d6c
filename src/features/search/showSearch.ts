import type { Modals } from '@/framework/modals/useModals';

/** Shows the search, whose code loads on first use. Rejects when the shopper closes it without a result. */
export async function showSearch(modals: Modals): Promise<void> {
  const { Search } = await import('./Search');
  return modals.showModal(Search);
}
