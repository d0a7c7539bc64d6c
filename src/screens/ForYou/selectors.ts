import { processColor } from 'react-native';
import { createSelector } from 'reselect';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import { getForYouStories, getForYouTab, isWishlistCategory } from '@/features/forYou/forYouContent';
import type { AppState } from '@/state/types';

const BACKGROUND_CATEGORY_TITLE = 'FOR_YOU_BACKGROUND';
const HEADER_CUSTOM_TYPE = 6;

const getBackgroundCategoryId = (state: AppState) =>
  getForYouTab(state)?.categories?.find(({ title }) => title === BACKGROUND_CATEGORY_TITLE)?.id;

export const getHeaderColor = (state: AppState) =>
  getForYouTab(state)?.categories?.find(({ customType }) => customType === HEADER_CUSTOM_TYPE)?.headerColor;

/** Editors letter a dark picture in a light colour, which is all that the app can tell of the picture. */
export const getIsPageDark = createSelector([getHeaderColor], (color) => {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const channel = (shift: number) => (argb >> shift) & 0xff;
  return 0.3 * channel(16) + 0.59 * channel(8) + 0.11 * channel(0) > 0x80;
});

export const getBackgroundImage = createSelector(
  [getForYouStories, getBackgroundCategoryId],
  (stories, id) =>
    id ? cdnSwap(stories.find(({ category }) => category === id)?.private_blocks?.[0]?.source) : undefined,
);

export const getFeedContent = createSelector([getForYouStories, getBackgroundCategoryId], (stories, id) =>
  stories.filter(({ category }) => category !== id && !isWishlistCategory(category)),
);
