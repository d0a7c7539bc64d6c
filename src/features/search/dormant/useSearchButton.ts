import { showSearch } from '@/features/search/showSearch';
import { navButtonsID } from '@/foundation/navigation/navButtons';
import { doNothing } from '@/foundation/utils/noop';
import { useModals } from '@/framework/modals/useModals';
import { useButtonEffect } from '@/framework/navigator/buttons';

/** Lets the search button of a screen's native top bar open the search. */
export function useSearchButton(componentId: string): void {
  const modals = useModals();
  useButtonEffect(() => showSearch(modals).catch(doNothing), [navButtonsID.search, componentId]);
}
