/*
 * Reads the page's lettering, background and feed out of the stories in the store. The editors
 * deliver the background as a story in a category of its own, so `getBackgroundImage` picks it out
 * and `getFeedContent` leaves it out, both by the same id.
 */
import { createSelector } from 'reselect';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import { getForYouStories, getForYouTab, isWishlistCategory } from '@/features/forYou/forYouContent';
import { isPale } from '@/foundation/theme/isPale';
import type { AppState } from '@/state/types';

const BACKGROUND_CATEGORY_TITLE = 'FOR_YOU_BACKGROUND';
const HEADER_CUSTOM_TYPE = 6;

const getBackgroundCategoryId = (state: AppState) =>
  getForYouTab(state)?.categories?.find(({ title }) => title === BACKGROUND_CATEGORY_TITLE)?.id;

export const getHeaderColor = (state: AppState) =>
  getForYouTab(state)?.categories?.find(({ customType }) => customType === HEADER_CUSTOM_TYPE)?.headerColor;

/** Editors letter a dark picture in a light colour, which is all that the app can tell of the picture. */
export const getIsPageDark = createSelector([getHeaderColor], isPale);

export const getBackgroundImage = createSelector(
  [getForYouStories, getBackgroundCategoryId],
  (stories, id) =>
    id ? cdnSwap(stories.find(({ category }) => category === id)?.private_blocks?.[0]?.source) : undefined,
);

/**
 * `filter` returns a new array at each call. `createSelector` keeps the last one until the stories
 * or the id change, which spares the feed needless renders.
 */
export const getFeedContent = createSelector([getForYouStories, getBackgroundCategoryId], (stories, id) =>
  stories.filter(({ category }) => category !== id && !isWishlistCategory(category)),
);
