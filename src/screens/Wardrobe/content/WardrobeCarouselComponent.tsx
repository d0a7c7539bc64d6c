/*
 * Shows wardrobe stories in the shared engagement feed, with its progress and page indicators
 * turned off and a light header.
 */
import type { StoryItem } from '@/commerce/records/engagement';
import { EngagementFeedComponent } from '@/features/engagement/carousels/composer/EngagementFeedComponent';
import { LIGHT } from '@/screens/Wardrobe/wardrobeLook';
import type { WardrobeType } from './wardrobeStories';

const PLAIN = {
  progressIndicator: 'None',
  footerPagination: false,
  pageIndicator: false,
  headerColor: LIGHT,
};

interface Props {
  wardrobe: StoryItem[];
  /**
   * Becomes part of the feed's category id: landing gives wardrobe-landing.
   */
  type: WardrobeType;
  carouselType: 'static' | 'card-medium';
}

export const WardrobeCarouselComponent = ({ wardrobe, type, carouselType }: Props) => (
  <EngagementFeedComponent
    content={wardrobe}
    customCategoryId={`wardrobe-${type}`}
    carouselOptions={{ ...PLAIN, carouselType }}
  />
);
