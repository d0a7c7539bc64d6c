/*
 * Shows a discover story inside the overlay, working out its id and title from the path it was
 * opened with. It also registers the screen's appearance for analytics under the host screen's
 * component id, then hands the rest to StoryPage.
 */
import { useState } from 'react';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { StoryPage } from '@/features/engagement/story/StoryPage';
import { storyTitle } from '@/features/engagement/story/storyTitle';
import { decodeLeniently } from '@/foundation/utils/url';
import { useAppStore } from '@/state/hooks';
import { getDiscoverMessages } from '@/state/selectors/discover';
import type { StoryOpening } from './types';

interface Props extends Pick<StoryOpening, 'storyPath' | 'routeData'> {
  /** The host screen's. */
  componentId: string;
  onBackPress: () => void;
}

/** The story inside the overlay. */
export function AnimatedDiscoverStory({ storyPath, routeData, ...props }: Props) {
  // Takes what follows the last slash, so "stories/42" gives "42". A path without a slash is used
  // whole, since -1 + 1 is 0.
  const id = decodeLeniently(storyPath.slice(storyPath.lastIndexOf('/') + 1));
  const store = useAppStore();
  // Read once, without subscribing to the store, so the title stays the same while the story is
  // open.
  const [title] = useState(() => storyTitle(getDiscoverMessages(store.getState()), id));
  useCommonNavigationDidAppearListener(props.componentId, storyPath, 'discover-story', 'appcontent');

  return <StoryPage {...props} id={id} title={title} story={routeData} />;
}
