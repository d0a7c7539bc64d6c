import type { ProductQuery } from '@/commerce/records/listing';
import { logError } from '@/foundation/errors/logError';
import { useModals } from '@/framework/modals/useModals';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import type { ListRef } from '@/screens/ProductIndex/types';
import { useStyleQuizOpeners } from './useStyleQuizOpeners';

interface RefinementsModalOptions {
  flatListRef: ListRef;
  expandShopYourStyleByDefault?: boolean;
}

export function useRefinementsModal({ flatListRef, expandShopYourStyleByDefault }: RefinementsModalOptions) {
  const { showModal } = useModals();
  const activatedRoutePath = useRoutePath();
  const { query, details, category, updateProductIndexDetails } = usePIPProvider();
  const openers = useStyleQuizOpeners(activatedRoutePath);

  const onUpdateProductIndexDetails = (changed: ProductQuery, apply: boolean) => {
    flatListRef.current?.scrollToOffset({ offset: 0, animated: false });
    return updateProductIndexDetails(changed, apply);
  };

  const showFilterModal = async () => {
    try {
      const { FilterAndSortModal } = await import('./modal/FilterAndSortModal');
      await showModal(FilterAndSortModal, {
        ...openers,
        activatedRoutePath,
        expandShopYourStyle: expandShopYourStyleByDefault,
        productIndexQuery: query,
        productIndexDetails: details,
        selectedCategory: category,
        updateProductIndexDetails: onUpdateProductIndexDetails,
      });
    } catch (error) {
      logError(error);
    }
  };

  return { showFilterModal, disableShowFilterModalButton: !details };
}
