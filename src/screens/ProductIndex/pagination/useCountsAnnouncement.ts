import { useRef } from 'react';
import { i18n, translationKeys } from '@/foundation/i18n/i18n';
import { identityOf } from '@/foundation/utils/identityOf';
import { announce } from '@/platform/accessibility/announce';
import { useOnceInView } from '@/platform/navigation/useOnceInView';
import type { GridState, ProductIndexProvider } from '@/screens/ProductIndex/grid/ProductIndexProvider';
import { getPaginationCountsInfo } from './paginationCounts';

/** Says what a filter, a sort or the next page has brought: a screen reader stays at what was pressed. */
export function useCountsAnnouncement(store: ProductIndexProvider, grids: readonly GridState[]): void {
  const isAnswer = useRef(false);
  const hasLoaded = grids.some(({ commerceData, viewAllLoading }) => commerceData && !viewAllLoading);
  // Sections have counts of their own.
  const page = grids.length === 1 ? grids[0]?.commerceData : undefined;

  useOnceInView(hasLoaded && `${identityOf(store)}/${page?.page}`, () => {
    if (isAnswer.current && page)
      announce(getPaginationCountsInfo(page) || i18n.string(translationKeys.keldane.productIndex.noResults));
    isAnswer.current = true;
  });
}
