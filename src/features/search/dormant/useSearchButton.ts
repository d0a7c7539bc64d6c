import { showSearch } from '@/features/search/showSearch';
import { navButtonsID } from '@/foundation/dormant/topBars';
import { doNothing } from '@/foundation/utils/noop';
import { useButtonEffect } from '@/framework/dormant/buttons';
import { useModals } from '@/framework/modals/useModals';

/** Lets the search button of a screen's native top bar open the search. */
export function useSearchButton(componentId: string): void {
  const modals = useModals();
  useButtonEffect(() => showSearch(modals).catch(doNothing), [navButtonsID.search, componentId]);
}
