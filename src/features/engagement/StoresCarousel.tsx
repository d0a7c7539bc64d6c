/*
 * Reads the store messages from the app state, turns them into stories and hands them to the
 * engagement feed with fixed carousel options. Each story is marked with the category 'stores' on
 * the way.
 */
import { useMemo } from 'react';
import { transformCoreStories } from '@/commerce/engagement/stories';
import { useAppSelector } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';
import type { ComposerOptions } from './carousels/composer/composeBlocks';
import { EngagementFeedComponent } from './carousels/composer/EngagementFeedComponent';

const OPTIONS: ComposerOptions = {
  showHeader: true,
  headerValue: 'Stores',
  progressIndicator: 'None',
  carouselType: 'card-medium',
  footerPagination: false,
  pageIndicator: true,
};

/** The stories about stores, under a store finder. Without any, nothing shows. */
export function StoresCarousel() {
  const messages = useAppSelector((state) => getDiscover(state).stores);
  // Mapping makes new objects each time, so the memo keeps the list the same until the messages
  // change.
  const stores = useMemo(
    () => transformCoreStories(messages).map((story) => ({ ...story, category: 'stores' })),
    [messages],
  );

  return <EngagementFeedComponent stores content={stores} carouselOptions={OPTIONS} />;
}
