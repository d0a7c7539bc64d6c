/*
 * Gives the configured carousel ids names of their own, read once at load.
 */
import { env } from '@/framework/env/env';

// Carousels defined at the engagement API.
export const {
  justForYou: ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID,
  trendingStories: ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID,
  featuredCategories: ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID,
} = env.app.engagementCarousels;

/**
 * Contains a backtick, not an apostrophe; keep it, since this is an id.
 */
export const STYLE_QUIZ_CAROUSEL_ID = 'Today`s Edit';
