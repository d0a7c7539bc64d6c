/*
 * Gives the listing its `renderItem` callback, which picks the component for each kind of list
 * item. An item carries the data of its own row, while shared values such as the scroll position
 * and the hero's height come from the hook's options, and the filter reset comes from the
 * listing's provider. Paging goes to the store with the item's grid row, and loading all or
 * retrying is left to the caller.
 */
import { useCallback } from 'react';
import { type Animated, StyleSheet, Text, View } from 'react-native';
import type { SelectedRefinements } from '@/commerce/records/listing';
import type { OpenProductDetailsPage } from '@/features/tiles/ProductTile/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';
import { SelectedRefinementsBar } from '@/screens/ProductIndex/filters/bars/SelectedRefinementsBar';
import { GridGhost } from '@/screens/ProductIndex/grid/GridGhost';
import { GridNoResult } from '@/screens/ProductIndex/grid/GridNoResult';
import type { ProductIndexProvider } from '@/screens/ProductIndex/grid/ProductIndexProvider';
import { ProductRow } from '@/screens/ProductIndex/grid/ProductRow';
import { useFirstListingVisit } from '@/screens/ProductIndex/grid/useFirstListingVisit';
import { Pagination } from '@/screens/ProductIndex/pagination/Pagination';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import { EngagementHero } from './EngagementHero';
import type { ListItem } from './listItems';
import { Story } from './Story';

interface RenderOptions {
  store: ProductIndexProvider;
  scrollY: Animated.Value;
  /**
   * Room that the list keeps for the header floating over it.
   */
  headerHeight: number;
  /**
   * The last height reported through `setHeroHeight`. The hero compares each new layout with it
   * and reports only a difference of more than 1.
   */
  heroHeight: number;
  setHeroHeight: (height: number) => void;
  /** For a section, with the refinements that make it one. */
  onLoadAll: (displayedCount: number, section?: SelectedRefinements) => void;
  /** Asks again for all that could not be loaded. */
  onRetry: () => void;
  openProductDetailsPage: OpenProductDetailsPage;
}

export function useRenderGridItem({
  store,
  scrollY,
  headerHeight,
  heroHeight,
  setHeroHeight,
  onLoadAll,
  onRetry,
  openProductDetailsPage,
}: RenderOptions) {
  const { resetFilters } = usePIPProvider();
  const plpItemCanPeek = useFirstListingVisit();

  // Keeps its identity until a listed dependency changes. A value used in here but missing from
  // that list would stay at its old state in the rows.
  return useCallback(
    ({ item }: { item: ListItem }) => {
      // Covers each `type` of `ListItem`. One added there without a case here would make the
      // callback return undefined.
      switch (item.type) {
        case 'engagement-hero':
          return (
            <EngagementHero
              message={item.message}
              scrollY={scrollY}
              heroHeight={heroHeight}
              setHeroHeight={setHeroHeight}
            />
          );
        case 'header':
          // Only a spacer: the controls are drawn once, by the floating header, and not in the
          // list.
          return <View style={{ height: headerHeight }} />;
        case 'filters-bar':
          return <SelectedRefinementsBar selectedRefinements={item.refinements} />;
        case 'ghost':
          return <GridGhost isGridBreakLayout={item.isGridBreakLayout} />;
        case 'title':
          return (
            <Text role="heading" style={styles.gridBreakTitle}>
              {item.title}
            </Text>
          );
        case 'story':
          // The key mounts the story anew if another item takes this place, so no state carries
          // over from one message to the next.
          return <Story key={item.key} message={item.message} />;
        case 'products':
          // Only a grid's first product row may peek. `productRow` counts pairs and not list rows,
          // so a story placed above does not change which row that is.
          return (
            <ProductRow
              left={item.left}
              right={item.right}
              canPeek={plpItemCanPeek && item.productRow === 0}
              openProductDetailsPage={openProductDetailsPage}
            />
          );
        case 'no-result':
          // The reset is handed over only if the grid has filters selected.
          return <GridNoResult onFilterReset={item.canReset ? resetFilters : undefined} />;
        case 'failure':
          return <PageNotice message={string(keys.errors.common)} onRetry={onRetry} />;
        case 'pagination': {
          // Read from this item's grid, so with several grids each pagination row shows its own
          // loading state.
          const { row, isLoadingMore, viewAllLoading } = item.grid;
          // `viewAll` reports how many products the grid's rows show, without the teaser's. A grid
          // break adds its own refinements, which tell the caller to treat it as a section, and
          // another grid passes undefined.
          return (
            <Pagination
              productIndexData={item.productIndexData}
              paginationProducts={item.paginationProducts}
              isLoadingMore={isLoadingMore}
              viewAllLoading={viewAllLoading}
              loadMore={() => store.loadMore(row)}
              viewAll={() =>
                onLoadAll(item.displayedCount, row.type === 'grid-break' ? row.query.refinements : undefined)
              }
            />
          );
        }
      }
    },
    [
      store,
      scrollY,
      headerHeight,
      heroHeight,
      setHeroHeight,
      onLoadAll,
      onRetry,
      openProductDetailsPage,
      plpItemCanPeek,
      resetFilters,
    ],
  );
}

const styles = StyleSheet.create({
  gridBreakTitle: fontStyle('large', {
    fontSize: textSize.heading,
    lineHeight: 24,
    paddingVertical: 12,
    textAlign: 'center',
  }),
});
