import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { EngagementFeedComponent } from '@/features/engagement/carousels/composer/EngagementFeedComponent';
import { getForYouTab } from '@/features/forYou/forYouContent';
import { useInStoreDetails } from '@/features/stores/inStore/useInStoreDetails';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { Deferred } from '@/qvcomponents/Deferred';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDiscover, getDiscoverFetchLoading } from '@/state/selectors/discover';
import { AppFeedbackBanner } from './AppFeedbackBanner';
import { ForYouHeader } from './ForYouHeader';
import { getBackgroundImage, getFeedContent, getIsPageDark } from './selectors';
import { useDeeplinkedSearch } from './useDeeplinkedSearch';
import { useInStoreTracking } from './useInStoreTracking';

const CROSS_FADE_MS = 300;

const forYouHeader = () => <ForYouHeader />;
const forYouFooter = () => (
  <Deferred>
    <AppFeedbackBanner />
  </Deferred>
);

function Background() {
  const picture = useAppSelector(getBackgroundImage);
  const isDark = useAppSelector(getIsPageDark);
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
}

/** The shopper's own feed, over a picture that the editors choose. */
export const ForYouComponent = memo(function ForYouComponent() {
  const dispatch = useAppDispatch();
  const tab = useAppSelector(getForYouTab);
  const content = useAppSelector(getFeedContent);
  const isLoading = useAppSelector(getDiscoverFetchLoading);
  const showLoading = useAppSelector((state) => getDiscover(state).showLoading);
  const paddingTop = useTopBarHeight() + TOP_BAR_HEIGHT;

  useInStoreDetails();
  const getInStoreGeofence = useInStoreTracking();

  const getInbox = useCallback(() => {
    fetchStories(dispatch);
    getInStoreGeofence(true);
  }, [dispatch, getInStoreGeofence]);
  useDeeplinkedSearch(getInbox);

  return (
    <View style={[styles.page, { paddingTop }]}>
      <Background />
      <EngagementFeedComponent
        forYou
        {...{ tab, content, isLoading, showLoading, getInbox }}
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
