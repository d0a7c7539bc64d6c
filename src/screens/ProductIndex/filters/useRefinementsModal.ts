import { logError } from '@/foundation/errors/logError';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useModals } from '@/framework/modals/useModals';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useLatest } from '@/platform/utils/useLatest';
import { type ListingChanges, usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import type { ListRef } from '@/screens/ProductIndex/types';
import { useStyleQuizOpeners } from './useStyleQuizOpeners';

interface RefinementsModalOptions {
  flatListRef: ListRef;
  expandShopYourStyleByDefault?: boolean;
}

export function useRefinementsModal({ flatListRef, expandShopYourStyleByDefault }: RefinementsModalOptions) {
  const { showModal } = useModals();
  const activatedRoutePath = useRoutePath();
  const listing = usePIPProvider();
  const latest = useLatest(listing);
  const hasLeft = useHasLeft();
  const openers = useStyleQuizOpeners(activatedRoutePath);

  const updateProductIndexDetails: ListingChanges['updateProductIndexDetails'] = (query) => {
    flatListRef.current?.scrollToOffset({ offset: 0, animated: false });
    return latest.current.updateProductIndexDetails(query);
  };

  const showFilterModal = async () => {
    const read = listing.details ? { data: listing.details, error: undefined } : await listing.retryDetails();
    if (hasLeft()) return;
    if (!read.data) return reportFailure(read.error);
    try {
      const { FilterAndSortModal } = await import('./modal/FilterAndSortModal');
      const { query, category, getPendingPick } = latest.current;
      await showModal(FilterAndSortModal, {
        ...openers,
        activatedRoutePath,
        expandShopYourStyle: expandShopYourStyleByDefault,
        productIndexQuery: query,
        productIndexDetails: read.data,
        selectedCategory: category,
        pendingPick: getPendingPick(),
        updateProductIndexDetails,
      });
    } catch (error) {
      logError(error);
    }
  };

  // After a failure a press asks for the filters again.
  return { showFilterModal, disableShowFilterModalButton: !listing.details && !listing.detailsFailed };
}
