/*
 * Draws the shopper's feed between a greeting and a feedback banner, over a background picture.
 * `useStoryTab` supplies the tab and its reading state, and the selectors take the stories, the
 * lettering's colour and the picture from the store. One `reload` serves both the feed and the
 * deep-linked search, so that either of them refreshes the stories, the in-store state and, after
 * a failure, the orders.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { EngagementFeedComponent } from '@/features/engagement/carousels/composer/EngagementFeedComponent';
import { useStoryTab } from '@/features/engagement/useStories';
import { useOrderHistory } from '@/features/orders/useOrderHistory';
import { useDeeplinkedSearch } from '@/features/search/useDeeplinkedSearch';
import { InStoreDetails } from '@/features/stores/inStore/InStoreDetails';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { useAppSelectorInView } from '@/state/hooks';
import { AppFeedbackBanner } from './AppFeedbackBanner';
import { ForYouHeader } from './ForYouHeader';
import { getBackgroundImage, getFeedContent, getHeaderColor, getIsPageDark } from './selectors';
import { useInStoreTracking } from './useInStoreTracking';

const CROSS_FADE_MS = 300;

/**
 * Defined outside the component so that the feed receives the same two functions on each render.
 */
const forYouHeader = () => <ForYouHeader />;
const forYouFooter = () => <AppFeedbackBanner />;

/**
 * Takes no props, so under `memo` it is drawn again for its own two selectors and not whenever the
 * feed's reading state changes.
 */
const Background = memo(function Background() {
  const picture = useAppSelectorInView(getBackgroundImage);
  const isDark = useAppSelectorInView(getIsPageDark);
  return (
    <Image
      // The built-in picture is pale, so light lettering waits for its own on a plain dark ground. Without another key
      // the pale one would stay until then.
      key={isDark ? 'dark' : 'pale'}
      source={picture ?? (isDark ? undefined : assetsImages.forYouBackground)}
      transition={CROSS_FADE_MS}
      style={[StyleSheet.absoluteFill, isDark && styles.dark]}
    />
  );
});

/** The shopper's own feed, over a picture that the editors choose. */
export const ForYouComponent = memo(function ForYouComponent() {
  const { tab, isLoading, read } = useStoryTab('foryou');
  const content = useAppSelectorInView(getFeedContent);
  const color = useAppSelectorInView(getHeaderColor);
  const paddingTop = useTopBarHeight() + TOP_BAR_HEIGHT;

  const getInStoreGeofence = useInStoreTracking();

  // Taken out of `read` so that `reload` depends on the function alone and not on the object
  // around it.
  const { refetch } = read;
  const { error: ordersError, refetch: refetchOrders } = useOrderHistory();
  // The promise returned is that of the stories, so a caller that awaits the reload doesn't wait
  // for the orders.
  const reload = useCallback(() => {
    getInStoreGeofence(true);
    // Orders that were read without an error are left alone.
    if (ordersError) void refetchOrders();
    return refetch();
  }, [getInStoreGeofence, ordersError, refetchOrders, refetch]);
  // The spread makes a new object on each render, which is why it passes through `useShallowMemo`.
  // That helps only as long as `reload` is stable too, hence its `useCallback`.
  const feed = useShallowMemo({ ...read, refetch: reload });
  useDeeplinkedSearch(reload);

  // The order of the children matters: the background fills the page absolutely and would cover
  // the feed if it came after it. Being absolute it also ignores the padding, so the picture
  // reaches up behind the top bar while the feed starts below it.
  return (
    <View style={[styles.page, { paddingTop }]}>
      <InStoreDetails />
      <Background />
      <EngagementFeedComponent
        forYou
        {...{ tab, content, isLoading }}
        read={feed}
        color={color}
        renderInfo={forYouHeader}
        renderFooterInfo={forYouFooter}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  dark: { backgroundColor: palette.buttonPrimary },
});
