import { createSelector } from 'reselect';
import { EngagementFeedComponent } from '@/features/engagement/carousels/composer/EngagementFeedComponent';
import { getForYouStories, getForYouTab, isWishlistCategory } from '@/features/forYou/forYouContent';
import { useAppSelector } from '@/state/hooks';

/** The tab cut down to its first category of ideas, so that no other story and no other card is drawn. */
const getIdeasTab = createSelector(
  [getForYouTab],
  (tab) =>
    tab && { ...tab, categories: tab.categories?.filter(({ id }) => isWishlistCategory(id)).slice(0, 1) },
);

/** The editors' ideas for a wishlist that has nothing in it. */
export function WishlistCarouselEmpty() {
  const tab = useAppSelector(getIdeasTab);
  const stories = useAppSelector(getForYouStories);
  return <EngagementFeedComponent forYou isWishlist tab={tab} content={stories} />;
}
