/*
 * Puts a category page together: it reads the category and its editorial pictures, and passes them
 * with the animations and the ways out to CategoryComponent. Route data from the opening screen
 * comes first, and the path fills in what a bare link lacks. One scroll value drives both the
 * fading title in the top bar and the drift of the upper pictures. A category without children is
 * replaced by its listing.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import { SHOP_BACKDROP_COLORS, ShopBackdrop } from '@/components/ShopBackdrop/ShopBackdrop';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { type CategoryRouteData, categoryPath, toCategory } from '@/foundation/destinations/browsing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { isIos } from '@/foundation/utils/os';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteData, useRouteParams, useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { CategoryComponent } from './CategoryComponent';
import { getTitle } from './categoryNames';
import { useCategoryAnimate } from './useCategoryAnimate';
import { useCategoryNavigation } from './useCategoryNavigation';
import { useEditorialBlocks } from './useEditorialBlocks';

/** How far the page scrolls until its large title is gone and the top bar's is fully there. */
const TITLE_FADE_DISTANCE = { withPictures: 380, withoutPictures: 90 };

/** A link can name a category without a page of children, such as the sale. */
function useLeaveForListing(category: NormalizedCategory | undefined): void {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  // Undefined while the read is under way and for a category that has children, so neither leads
  // away from the page.
  const childless = category?.categories.length === 0 ? category : undefined;
  useWhenInView(childless, () => {
    if (!childless) return;
    const { id, title } = childless;
    // Closing comes before opening, so that the listing takes this page's place in the stack. The
    // record already read goes along as categoryDetails.
    void closeScreen();
    void navigator.open(
      ...toCategory(categoryPath(id, false), { title, categoryId: id, categoryDetails: childless }),
    );
  });
}

export function Category({ componentId }: ScreenProps) {
  const data = useRouteData<CategoryRouteData>();
  const pathId = decodeLeniently(useRouteParams().categoryId ?? '');
  // An id in the route data wins over the path's. The title uses || instead, so an empty one also
  // gives way to the title made from the path.
  const categoryId = data.categoryId ?? pathId;
  const title = data.title || getTitle(pathId);

  const topBarHeight = useTopBarHeight();
  const read = useQuery({
    queryKey: ['category', categoryId],
    queryFn: () => commerceDataSource.fetchCategory(categoryId),
  });
  useLeaveForListing(read.data);
  // A failed read ends this too, which lets the title and the retry take the spinner's place.
  const isLoading = read.isPending;
  // readAgain is taken out here so that the rest, spread into CategoryComponent below, holds only
  // the two pictures' content.
  const { readAgain, ...blocks } = useEditorialBlocks(categoryId);
  const animations = useCategoryAnimate();
  const navigation = useCategoryNavigation(componentId, animations);
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'category', 'category');

  // Brings the links in when the read ends after the page has appeared. The listener below covers
  // a read that ended earlier.
  useEffect(() => {
    if (!isLoading) animations.showCategoryLinks();
  }, [isLoading, animations]);

  // The order matters: after a forward exit, show() sets the links back to 0, which would stop an
  // entrance already started and leave them invisible.
  useComponentDidAppear(componentId, () => {
    animations.show();
    if (!isLoading) animations.showCategoryLinks();
  });

  const scrollOffset = useAnimatedValue(0);
  const handleScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], { useNativeDriver: false }),
    [scrollOffset],
  );
  // With pictures, a scroll of 190 out of 380 gives an opacity of 0.5. The clamp holds it at 0
  // when the page is pulled down past its top and at 1 beyond the distance.
  const titleOpacity = scrollOffset.interpolate({
    inputRange: [0, TITLE_FADE_DISTANCE[blocks.topImagesData ? 'withPictures' : 'withoutPictures']],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={title}
      fullScreen
      skipLoader
      scroll={false}
      needInSafeArea={false}
      headerComponentProps={{
        displayTitle: true,
        animatedTextStyles: { opacity: titleOpacity },
        backButtonHandler: navigation.handleBackNavigation,
        containerStyles: !isIos && styles.androidBar,
      }}
    >
      <ShopBackdrop>
        <Animated.ScrollView
          onScroll={handleScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          style={{ marginTop: topBarHeight + TOP_BAR_HEIGHT }}
        >
          <CategoryComponent
            {...blocks}
            categoryTitle={title}
            read={{
              data: read.data,
              error: read.error,
              // One retry repeats both reads, so editorial pictures that failed to load get
              // another chance along with the category.
              refetch: () => Promise.all([read.refetch(), readAgain()]),
            }}
            categoryLevels={data.levels}
            loadingData={isLoading}
            animations={animations}
            scrollOffset={scrollOffset}
            onNavigateCategory={navigation.handleNavigateToAnotherCategory}
            onPressImage={navigation.onPressImage}
          />
        </Animated.ScrollView>
      </ShopBackdrop>
    </ScreenWrapper>
  );
}

/**
 * Gives the top bar the first of the backdrop's colours, on platforms other than iOS.
 */
const styles = StyleSheet.create({
  androidBar: { backgroundColor: SHOP_BACKDROP_COLORS[0] },
});
