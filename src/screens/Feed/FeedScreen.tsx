/*
 * Lays out the feed tab in three layers: stories at the back, a shade under the top bar, and the
 * refine button in front. One selector, true when loading is over and there are stories, drives
 * both the inverse top bar and the shade, so the two change together. The screen also starts the
 * onboarding hook, which is given the current geofence, and the deep-linked search hook.
 */
import { StyleSheet } from 'react-native';
import { UnderSplash } from '@/components/SplashLottie/UnderSplash';
import { useFtue } from '@/features/onboarding/useFtue';
import { useDeeplinkedSearch } from '@/features/search/useDeeplinkedSearch';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { palette } from '@/foundation/theme/palette';
import type { ScreenProps } from '@/framework/router/types';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { Deferred } from '@/qvcomponents/Deferred';
import { useAppSelector, useAppSelectorInView } from '@/state/hooks';
import { getSelectedFeed, getTamselEngagement } from '@/state/selectors/discover';
import { getGeofence } from '@/state/selectors/inStore';
import type { AppState } from '@/state/types';
import { FeedComponent } from './FeedComponent';
import { RefineButton } from './RefineButton';

/** Behind the clear top bar, whose light icons would be lost on a pale story. */
const SHADE = [
  `${palette.buttonPrimary}A0`,
  `${palette.buttonPrimary}80`,
  `${palette.buttonPrimary}00`,
] as const;
/**
 * Stops pair with the colours by position, so both arrays need the same length. The appended hex
 * digits are alpha: about 63% at the top, 50% at 0.6 of the height, and clear at the bottom.
 */
const SHADE_STOPS = [0, 0.6, 1] as const;

/**
 * Loading is tested first, so stories kept from an earlier read do not count while a new read is
 * running.
 */
const getHasStories = (state: AppState) =>
  !getTamselEngagement(state).data.loading && getSelectedFeed(state).length > 0;

/** Tamsel's first tab. It opens under the brand's splash, while its stories load. */
export function FeedScreen({ componentId }: ScreenProps) {
  const topBarHeight = useTopBarHeight();
  const hasStories = useAppSelectorInView(getHasStories);
  useFtue(componentId, useAppSelector(getGeofence));
  useDeeplinkedSearch();

  // Sibling order is drawing order here: the shade must follow the feed to cover it. Its height
  // adds two bar heights to the measured one, so 90 and 44 would give 178, and the fade ends below
  // the bar.
  return (
    <UnderSplash componentId={componentId}>
      <ScreenWrapper
        componentId={componentId}
        fullScreen
        skipLoader
        scroll={false}
        needInSafeArea={false}
        headerComponentProps={{ hideBackButton: true, inverseTopBar: hasStories }}
      >
        <FeedComponent />
        {hasStories && (
          <LinearGradient
            colors={SHADE}
            locations={SHADE_STOPS}
            style={[styles.shade, { height: topBarHeight + 2 * TOP_BAR_HEIGHT }]}
          />
        )}
        <Deferred>
          <RefineButton />
        </Deferred>
      </ScreenWrapper>
    </UnderSplash>
  );
}

/**
 * The shade lies over the stories, so it must ignore touches or it would block presses and
 * scrolling near the top.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
