/*
 * Gives the listing's filter button its press handler and its disabled state. A press makes sure
 * that the details are there, loading them again if they are missing, and then opens the modal
 * with the listing, the details, the category and the quiz openers. A failed load of details is
 * reported; an error from opening the modal is logged.
 */
import { logError } from '@/foundation/errors/logError';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useModals } from '@/framework/modals/useModals';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import { useStyleQuizOpeners } from './useStyleQuizOpeners';

export function useRefinementsModal(expandShopYourStyle?: boolean) {
  const { showModal } = useModals();
  const activatedRoutePath = useRoutePath();
  const { listing, category, details, detailsFailed, retryDetails } = usePIPProvider();
  const hasLeft = useHasLeft();
  const openers = useStyleQuizOpeners(activatedRoutePath);

  const showFilterModal = async () => {
    // Details at hand are put in the same shape as a retry's result, so one check serves both.
    const read = details ? { data: details, error: undefined } : await retryDetails();
    if (!read.data) return reportFailure(read.error);
    // Asked after the wait, since the shopper may have moved on while the details loaded.
    if (hasLeft()) return;
    try {
      // The promise is handed over without awaiting it, so showModal is called before the modal's
      // code has arrived.
      const filters = import('./modal/FilterAndSortModal').then((code) => code.FilterAndSortModal);
      await showModal(filters, {
        ...openers,
        activatedRoutePath,
        expandShopYourStyle,
        listing,
        productIndexDetails: read.data,
        selectedCategory: category,
      });
    } catch (error) {
      logError(error);
    }
  };

  // After a failure a press asks for the filters again.
  return { showFilterModal, disableShowFilterModalButton: !details && !detailsFailed };
}
