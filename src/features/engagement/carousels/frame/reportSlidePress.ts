/*
 * Sends the analytics for one press on a slide. The touch report goes out first, whatever the
 * carousel; then the carousel's id picks at most one event of its own, and a quiz name adds
 * another. The events are started and not awaited, so the press handler can carry on at once.
 */
import {
  featuredCategoriesEngagementCarouselAnalyticsEvent,
  justForYouEngagementCarouselAnalyticsEvent,
  quizSelectionAnalyticsEvent,
  recommendedProductsClickAnalyticsEvent,
  trendingStoriesEngagementCarouselAnalyticsEvent,
} from '@/analytics/events/engagement';
import { reportTouch } from '@/analytics/monitoring/reporters';
import type { CarouselItem } from '@/features/engagement/carousels/types';
import {
  ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID,
  ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID,
  ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID,
  STYLE_QUIZ_CAROUSEL_ID,
} from '@/foundation/constants/engagement';
import { keys, string } from '@/foundation/i18n/i18n';
import { env } from '@/framework/env/env';

/** The storefront path that a category's slide links to, or else its name. */
function categoryLabel({ actions, name = '' }: CarouselItem): string {
  // Other kinds of action, and a deep link without a value, have no path to report.
  if (actions?.type !== 'deep-link' || !actions.value) return name;
  // The home page's URL followed by "/women/shoes?sort=new" becomes "/women/shoes". A value that
  // does not contain that URL keeps its start and loses just the query.
  return actions.value.replace(env.app.homePageUrl, '').replace(/\?.*/, '');
}

/**
 * The item's own accessibility label wins, then a text built around its name, then a general one,
 * so a nameless slide is still reported.
 */
function touchName({ accessibilityLabel, name }: CarouselItem): string {
  if (accessibilityLabel) return accessibilityLabel;
  return name
    ? string(keys.dtCustomActions.carouselCard, { name })
    : string(keys.accessibilityLabels.carouselCard);
}

/** Reports the touch, and the events that certain carousels and quizzes have of their own. */
export function reportSlidePress(item: CarouselItem, carouselId: string | undefined): void {
  const { id, name = '', quizName } = item;
  reportTouch(touchName(item));
  // Without a setting, a carousel's id is nobody's.
  switch (carouselId || null) {
    case ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID:
      void justForYouEngagementCarouselAnalyticsEvent(name);
      break;
    case ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID:
      void trendingStoriesEngagementCarouselAnalyticsEvent(name);
      break;
    case ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID:
      void featuredCategoriesEngagementCarouselAnalyticsEvent(name, categoryLabel(item));
      break;
    // This event is about the item's id and not its name, so an item without one sends nothing
    // here.
    case STYLE_QUIZ_CAROUSEL_ID:
      if (id) void recommendedProductsClickAnalyticsEvent(id);
  }
  // Stands outside the switch, since a quiz item may be in a carousel with any id. The text is
  // undefined when the overlay has no items.
  if (quizName) void quizSelectionAnalyticsEvent(quizName, item.textOverlay?.items?.[0]?.text);
}
