/*
 * Draws the screen of a product listing from what the surrounding provider holds. The provider's
 * query, category and details, together with the hero story found in the store, become rows
 * through useGrids, and ProductList shows them. The height of the hero travels the other way:
 * ProductList reports it through setHeroHeight, and it then decides how the top bar looks. The
 * hooks in between compare the route's query with the current one and tell the list when to show
 * its ghost instead of grids.
 */
import { useState } from 'react';
import type { ProductQuery } from '@/commerce/records/listing';
import { AnimatedScreenHost } from '@/features/engagement/AnimatedScreen/AnimatedScreenHost';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { useTitleOpacity } from '@/features/shell/TopBar/useTitleOpacity';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import { useRouteData, useRouteParams, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useCanPop } from '@/platform/navigation/hooks';
import { useAppSelector } from '@/state/hooks';
import { getStyleQuizPreferences } from '@/state/selectors/account';
import { getPlpStories } from '@/state/selectors/discover';
import { ShopMyStylePopUp } from './filters/shopYourStyle/ShopMyStylePopUp';
import { ProductList } from './ProductList';
import { mayHaveShortIds } from './provider/queryNormalizers';
import { usePIPProvider } from './provider/usePIPProvider';
import { useLeaveClearedSection } from './route/useLeaveClearedSection';
import { usePathFilter } from './route/usePathFilter';
import { useStyleRefinementQuery } from './route/useStyleRefinementQuery';
import { findHeroStory } from './rows/stories';
import { useGrids } from './useGrids';
import { useDynatraceViewEvents, useScreenViewReport, useSearchAnalyticsEvents } from './useListingReports';

export function ProductIndexComponent({
  componentId,
  routeQuery,
}: ScreenProps & { routeQuery: ProductQuery }) {
  const { category, details, query, setQuery } = usePIPProvider();
  const { title } = useRouteData<ListingRouteData>();
  const { refinementFilter } = useRouteParams();
  const quizPreferences = useAppSelector(getStyleQuizPreferences);
  const canPop = useCanPop(componentId);
  // Set by AnimatedScreenHost, and read both by the wrapper and by the screen view report, so the
  // two agree on the state of the bar.
  const [hideCustomTopBar, setHideCustomTopBar] = useState(false);

  const hero = useAppSelector((state) => findHeroStory(getPlpStories(state), details?.fullCategoryId));
  const [measuredHeroHeight, setHeroHeight] = useState(0);
  // The measured height stays in state after a hero is gone, so it counts only while a story is
  // found. With 300 measured and no hero left, this gives 0, and the bar is no longer treated as
  // lying over a picture.
  const heroHeight = hero ? measuredHeroHeight : 0;
  const titleOpacity = useTitleOpacity(useRoutePath(), heroHeight);
  const rows = useGrids({ details, category, query, hero });

  // Takes the query as it stands now and the one the route asked for, and can replace the former
  // through setQuery.
  const { showGhostScreen } = useStyleRefinementQuery(query, routeQuery, setQuery, quizPreferences?.style);
  const isPathFilterPending = usePathFilter(refinementFilter);
  useLeaveClearedSection(Boolean(routeQuery.gridBreak));
  useScreenViewReport(rows, hideCustomTopBar);
  useDynatraceViewEvents();
  useSearchAnalyticsEvents();

  // The title falls back from the route's data to the keyword and then to the category. Only null
  // or undefined falls through, so an empty title would be kept. The ghost shows while either
  // query hook is pending, or while there are no details and the query may have short ids; once
  // the details arrive, that last check no longer counts.
  return (
    <AnimatedScreenHost componentId={componentId} setScreenVisible={setHideCustomTopBar}>
      <ScreenWrapper
        componentId={componentId}
        screenTitle={title ?? routeQuery.keyword ?? category?.title}
        headerComponentProps={{
          displayTitle: true,
          hideBackButton: !canPop,
          isOverPicture: heroHeight > 0,
          animatedTextStyles: heroHeight > 0 ? { opacity: titleOpacity } : undefined,
        }}
        hideCustomTopBar={hideCustomTopBar}
        fullScreen
        skipLoader
        scroll={false}
        needInSafeArea={false}
      >
        <ProductList
          rows={rows}
          forceShowGhostScreen={
            showGhostScreen || isPathFilterPending || (!details && mayHaveShortIds(query))
          }
          heroHeight={heroHeight}
          setHeroHeight={setHeroHeight}
        />
        {quizPreferences && refinementFilter?.includes('openStyleFilter') ? <ShopMyStylePopUp /> : null}
      </ScreenWrapper>
    </AnimatedScreenHost>
  );
}
