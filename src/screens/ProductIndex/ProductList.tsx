import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useCallback, useDeferredValue, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { CellDetailsContext } from '@/components/CellDetailsContext';
import { HIDE_TITLE_HEIGHT, TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { logError } from '@/foundation/errors/logError';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { RefreshControl } from '@/platform/scroll/RefreshControl';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useAppSelector } from '@/state/hooks';
import { getPlpStories } from '@/state/selectors/discover';
import { GridGhost } from './grid/GridGhost';
import { useOpenProductDetailsPage } from './grid/useOpenProductDetailsPage';
import { useProductIndexData } from './grid/useProductIndexData';
import { useViewAll } from './grid/useViewAll';
import { useCountsAnnouncement } from './pagination/useCountsAnnouncement';
import { usePIPProvider } from './provider/usePIPProvider';
import { getHeaderHeight, Header, HeaderHero } from './rows/Header';
import { getFixedItems, getGridItems, getUnknownGridItem, type ListItem } from './rows/listItems';
import { useRenderGridItem } from './rows/useRenderGridItem';
import { useScrollOffset } from './rows/useScrollOffset';
import type { ListingRow } from './useGrids';

const gridKeyExtractor = ({ key }: ListItem) => key;
const getType = ({ type }: ListItem) => type;
// The list would otherwise hold on to a row as the chips come and go above it.
const FREE_POSITION = { disabled: true };
/** Half a row of tiles, so that the next one is drawn before it comes into view. */
const DRAW_DISTANCE = 250;

interface ProductListProps {
  rows: ListingRow<EngagementMessage>[];
  /** The grids wait, because their query is about to change. */
  forceShowGhostScreen: boolean;
  heroHeight: number;
  setHeroHeight: (height: number) => void;
}

/** The header, and one virtualised list with the rows of all the grids. */
export function ProductList({ rows, forceShowGhostScreen, heroHeight, setHeroHeight }: ProductListProps) {
  const { category, details, detailsFailed, retryDetails, query } = usePIPProvider();
  const stories = useAppSelector(getPlpStories);
  const deviceTopBarHeight = useTopBarHeight();
  const flatListRef = useRef<FlashListRef<ListItem>>(null);
  const { scrollY, onScroll, renderScrollView } = useScrollOffset(heroHeight);
  const { onLoadAll, onGridLoaded, returnTo } = useViewAll();
  const gridRows = rows.filter((row) => 'query' in row);
  const { store, grids } = useProductIndexData(gridRows, forceShowGhostScreen, onGridLoaded);
  useCountsAnnouncement(store, grids);
  // Without the details there is no telling which grids there are, or what of.
  const isUnknown = grids.length === 0 || (forceShowGhostScreen && detailsFailed);

  const items = useMemo(
    () => [
      ...getFixedItems(rows, query.refinements),
      ...(isUnknown
        ? [getUnknownGridItem(detailsFailed)]
        : grids.flatMap((grid) => getGridItems(grid, stories))),
    ],
    [rows, query.refinements, grids, stories, isUnknown, detailsFailed],
  );

  // Nothing but the ghost of the one grid.
  const isBlank = items.length === 1 && items[0]?.type === 'ghost';
  const hasGap = items[0]?.type !== 'engagement-hero' && items[0]?.type !== 'filters-bar';

  const quickFilterData = details?.refinements.find(
    ({ id, values }) => id === category?.quickFilterAttr && values.length > 0,
  );
  const headerHeight = getHeaderHeight(quickFilterData);
  // The header of the listing floats over it, and would cover a row that stands at the very top.
  const hasHero = items[0]?.type === 'engagement-hero';
  const coveredHeight = hasHero ? deviceTopBarHeight + TOP_BAR_HEIGHT + headerHeight : 0;

  const hasLoaded = grids.some(({ commerceData }) => commerceData);

  // A new set of grids starts at its top, unless it continues one: that in which the shopper chose "View all", or one of
  // which a section has come or gone.
  const scrollToProductRow = useEffectEvent((productRow?: number) => {
    if (productRow === undefined && hasLoaded) return;
    const index = items.findIndex((item) => item.type === 'products' && item.productRow === productRow);
    if (index < 0) return flatListRef.current?.scrollToOffset({ offset: 0, animated: false });
    flatListRef.current
      ?.scrollToIndex({ index, viewOffset: -coveredHeight, animated: false })
      .catch(logError);
  });
  useEffect(() => {
    scrollToProductRow(returnTo?.store === store ? returnTo.productRow : undefined);
  }, [returnTo, store]);

  // The details of the first products follow once these are shown, as the rows beyond the screen do.
  const drawsDetails = useDeferredValue(hasLoaded);

  const hasFailed = isUnknown ? detailsFailed : grids.some(({ failed }) => failed);
  const canPull = isUnknown ? detailsFailed : grids.every(({ failed }) => failed);
  const onRetry = useCallback(() => {
    if (detailsFailed) void retryDetails();
    store.retry();
  }, [detailsFailed, retryDetails, store]);

  const header = { quickFilterData, deviceTopBarHeight };
  const renderItem = useRenderGridItem({
    store,
    scrollY,
    headerHeight,
    heroHeight,
    setHeroHeight,
    onLoadAll,
    onRetry,
    openProductDetailsPage: useOpenProductDetailsPage(),
  });

  return (
    <View style={styles.fill}>
      {hasHero ? (
        <HeaderHero {...header} scrollY={scrollY} heroHeight={heroHeight} />
      ) : (
        <Header {...header} />
      )}
      <CellDetailsContext value={drawsDetails}>
        {isBlank ? (
          // A list measures itself anew with its first rows.
          <View style={[styles.fill, styles.gap, styles.blank]}>
            <GridGhost isGridBreakLayout={false} />
          </View>
        ) : (
          <FlashList
            // A refresh control that comes or goes rebuilds the scroll view under the list.
            key={String(canPull)}
            ref={flatListRef}
            testID="product-list"
            data={items}
            contentContainerStyle={hasGap && styles.gap}
            renderItem={renderItem}
            keyExtractor={gridKeyExtractor}
            getItemType={getType}
            onScroll={onScroll}
            renderScrollComponent={renderScrollView}
            maintainVisibleContentPosition={FREE_POSITION}
            contentInsetAdjustmentBehavior="never"
            drawDistance={DRAW_DISTANCE}
            scrollEnabled={hasLoaded || hasFailed}
            refreshControl={
              canPull ? (
                <RefreshControl
                  refreshing={false}
                  onRefresh={onRetry}
                  progressViewOffset={deviceTopBarHeight + headerHeight}
                />
              ) : undefined
            }
            scrollEventThrottle={16}
          />
        )}
      </CellDetailsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  gap: { paddingTop: HIDE_TITLE_HEIGHT },
  blank: { overflow: 'hidden' },
});
