/*
 * Turns the store's messages for one scene into feed content, and passes the feed's pictures up
 * with the scene's name added. The parent can thus keep a picture for each scene through a single
 * callback.
 */
import { memo, useCallback, useMemo } from 'react';
import { transformCoreStories } from '@/commerce/engagement/stories';
import type { BackgroundImage } from '@/commerce/records/engagement';
import { EngagementFeedComponent } from '@/features/engagement/carousels/composer/EngagementFeedComponent';
import { useStoryTab } from '@/features/engagement/useStories';
import { palette } from '@/foundation/theme/palette';
import { useAppSelectorInView } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';
import type { SceneKey } from './scenes';

interface DiscoverSceneProps {
  scene: SceneKey;
  onBackground: (scene: SceneKey, uri: string) => void;
}

/**
 * `memo` helps as long as the props stay the same, which is why the parent wraps `onBackground` in
 * `useCallback`.
 */
export const DiscoverScene = memo(function DiscoverScene({ scene, onBackground }: DiscoverSceneProps) {
  const { tab, isLoading, read } = useStoryTab(scene);
  // The selector depends on `scene`, so it is kept until the scene changes and is not a new
  // function on each render.
  const messages = useAppSelectorInView(useCallback((state: AppState) => getDiscover(state)[scene], [scene]));
  const content = useMemo(() => transformCoreStories(messages), [messages]);

  const setBackgroundImage = useCallback(
    (image: BackgroundImage) => {
      const uri = typeof image === 'string' ? image : image.uri;
      // An image without an address is not reported, so the parent keeps the picture it has.
      if (uri) onBackground(scene, uri);
    },
    [scene, onBackground],
  );

  return (
    <EngagementFeedComponent
      {...{ content, tab, isLoading, read, setBackgroundImage }}
      color={palette.textButtonLabelPrimary}
    />
  );
});
