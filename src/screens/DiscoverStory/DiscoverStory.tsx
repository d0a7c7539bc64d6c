/*
 * Shows a story from the data handed over in the route, or looks it up by id when that data has no
 * `json`. Around the story it reports the screen view, ends the action that led here and, if the
 * feature is on, offers to share after a screenshot. The share panel and the story page are
 * siblings, so `isSharing` links them: the panel sets it and the page hides its top bar.
 */
import { useEffect, useState } from 'react';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { LinkedStory } from '@/features/engagement/story/LinkedStory';
import { StoryPage } from '@/features/engagement/story/StoryPage';
import { storyTitle } from '@/features/engagement/story/storyTitle';
import { ShareModal, type ShareModalProps } from '@/features/product/ProductPage/share/ShareModal';
import { useScreenshotShare } from '@/features/product/ProductPage/share/useScreenshotShare';
import { brandRules } from '@/foundation/brand/brandRules';
import { type StoryRouteData, sharedStoryPath } from '@/foundation/destinations/stories';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteData, useRouteParams, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useAppStore } from '@/state/hooks';
import { getDiscoverMessages } from '@/state/selectors/discover';

type Props = Pick<ShareModalProps, 'screenTitle' | 'path' | 'setShareAnimationState'>;

/** Offers the story's link after a screenshot. */
function StoryShare(panel: Props) {
  const { showShareModal, onCloseModal } = useScreenshotShare();
  return <ShareModal {...panel} showModal={showShareModal} onCloseModal={onCloseModal} />;
}

/** The story that a card or a slide has handed over. */
export function DiscoverStory({ componentId }: ScreenProps) {
  const story = useRouteData<StoryRouteData>();
  const { json, name, dynaaction } = story;
  const id = decodeLeniently(useRouteParams().id ?? '');
  const routePath = useRoutePath();
  const store = useAppStore();
  // Read once from the store, without subscribing, so the title stays the same if the messages
  // change while the story is open.
  const [title] = useState(() => storyTitle(getDiscoverMessages(store.getState()), id));
  const [isSharing, setIsSharing] = useState(false);

  // One block with a `pollId` is enough to make the story a poll. With the name 'spring' it is
  // then reported under '/spring'; a poll without a name keeps the route's path.
  const isPoll = brandRules.hasPolls && recordsOf(json?.private_blocks).some(({ pollId }) => pollId);
  useCommonNavigationDidAppearListener(
    componentId,
    isPoll && name ? `/${name}` : routePath,
    'discover-story',
    'appcontent',
  );
  // Runs after the screen has rendered, and again if another `dynaaction` arrives. It stands above
  // the early return, as hooks must run in the same order whether or not there is `json`.
  useEffect(() => dynaaction?.leaveAction(), [dynaaction]);

  // A bare link has only the id to go by.
  if (!json) return <LinkedStory componentId={componentId} messageId={id} />;
  return (
    <>
      <StoryPage
        {...{ componentId, id, title }}
        story={{ ...story, json }}
        reportsScroll
        hidesTopBar={isSharing}
      />
      {featureEnabled(Features.SCREENSHOT_SHARE) ? (
        <StoryShare screenTitle={title} path={sharedStoryPath(id)} setShareAnimationState={setIsSharing} />
      ) : null}
    </>
  );
}
