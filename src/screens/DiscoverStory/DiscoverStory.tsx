import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { useScrollReport } from '@/features/engagement/renderer/useScrollReport';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { type StoryRouteData, sharedStoryPath } from '@/foundation/destinations/stories';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteData, useRouteParams, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useAppStore } from '@/state/hooks';
import { getDiscoverMessages } from '@/state/selectors/discover';
import { StoryShare } from './StoryShare';
import { storyTitle } from './storyTitle';

/** The story that a card or a slide has handed over. */
export function DiscoverStory({ componentId }: ScreenProps) {
  const { json, name, discoverPath, backButton, dynaaction } = useRouteData<StoryRouteData>();
  const id = decodeLeniently(useRouteParams().id ?? '');
  const routePath = useRoutePath();
  const store = useAppStore();
  const [title] = useState(() => storyTitle(getDiscoverMessages(store.getState()), id));
  const [isSharing, setIsSharing] = useState(false);

  const isPoll = isTamsel() && recordsOf(json?.private_blocks).some(({ pollId }) => pollId);
  useCommonNavigationDidAppearListener(
    componentId,
    isPoll && name ? `/${name}` : routePath,
    'discover-story',
    'appcontent',
  );
  useEffect(() => dynaaction?.leaveAction(), [dynaaction]);

  const { scrollAnimatedY, handleScrollContent, customTopBarBg, headerOpacity } = useHeaderOpacityAnimation();
  const reportScroll = useScrollReport();

  return (
    <>
      <ScreenWrapper
        componentId={componentId}
        fullScreen={json !== undefined}
        needInSafeArea={json === undefined}
        screenTitle={title}
        headerComponentProps={{
          displayTitle: true,
          titleStyles: styles.title,
          animatedStyles: { backgroundColor: customTopBarBg, opacity: isSharing ? 0 : 1 },
          animatedTextStyles: { opacity: headerOpacity },
        }}
        scrollViewProps={{
          keyboardShouldPersistTaps: 'handled',
          onScroll(event) {
            handleScrollContent(event);
            reportScroll(event);
          },
        }}
      >
        <EngagementComp
          noScrollView
          useScrollEventController
          {...{ json, id, name, discoverPath, backButton, scrollAnimatedY }}
        />
      </ScreenWrapper>
      {featureEnabled(Features.SCREENSHOT_SHARE) ? (
        <StoryShare
          componentId={componentId}
          screenTitle={title}
          path={sharedStoryPath(id)}
          setShareAnimationState={setIsSharing}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 90, lineHeight: 18 } });
