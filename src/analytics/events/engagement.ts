/*
 * Reports taps and impressions on feeds, carousels, quizzes, polls and calendar reminders. The
 * wrapper decides the timing: `actionEvent` and the impression send within the call, while
 * `commonActionEvent` and `sendCommonAction` first await the common properties, so their hits can
 * go out after later synchronous ones.
 */
import { AppAnalytics } from '@/analytics/AppAnalytics';
import { getGlobalScreenViewEventData } from '@/analytics/hits/getGlobalScreenViewEventData';
import { getMobileSource } from '@/analytics/hits/getMobileSource';
import { neverRejecting, neverThrowing } from '@/analytics/neverFailing';
import { actionEvent, commonActionEvent, sendCommonAction } from './defineEvent';

// `evar219` is mapped in lower case in the report suite, unlike every other eVar.

export const feedClickAnalyticsEvent = actionEvent(
  'Feed Click',
  (feedItemId: string, feedItemName: string | undefined, pageHierarchy: string) => ({
    ...getGlobalScreenViewEventData('Feed Item', pageHierarchy, undefined, undefined, 'feeditem'),
    ...getMobileSource(),
    actionName: 'feedClick',
    feedItemId,
    feedItemName,
    evar219: feedItemId,
    '&&events': 'event404',
  }),
);

/**
 * Impressions go through `AppAnalytics.impression`, not the click path, so `actionEvent` does not
 * fit and the function is wrapped in `neverThrowing` directly.
 */
export const feedImpressionAnalyticsEvent = neverThrowing(({ id, name }: { id: string; name?: string }) =>
  AppAnalytics.impression.generic('Feed Impression', {
    actionName: 'feedImpression',
    feedItemId: id,
    feedItemName: name,
    evar219: id,
    '&&events': 'event403',
  }),
);

/**
 * Here `evar219` holds the refinement's title, where the feed click and impression put the item
 * id.
 */
export const feedRefinementClickAnalyticsEvent = actionEvent('Feed Refinement', (title: string) => ({
  actionName: 'FeedRefinement',
  evar219: title,
  feedRefinement: title,
  '&&events': 'event405',
}));

/**
 * The trending carousel sends the same `event253`, so only the hit name tells the two apart.
 */
export const justForYouEngagementCarouselAnalyticsEvent = actionEvent(
  'Recommended stories',
  (title: string) => ({
    title,
    '&&events': 'event253',
  }),
);

export const trendingStoriesEngagementCarouselAnalyticsEvent = actionEvent(
  'Trending stories',
  (title: string) => ({
    title,
    '&&events': 'event253',
  }),
);

export const featuredCategoriesEngagementCarouselAnalyticsEvent = actionEvent(
  'Recommended categories',
  (title: string, plpCategory: string) => ({
    title,
    plpCategory,
    '&&events': 'event254',
  }),
);

/**
 * The item id is part of the hit name, which `commonActionEvent` would fix at definition time;
 * item 'P1' is sent as 'Product Recommendations - P1'.
 */
export const recommendedProductsClickAnalyticsEvent = neverRejecting((itemId: string) =>
  sendCommonAction(`Product Recommendations - ${itemId}`, { identifier: itemId, '&&events': 'event255' }),
);

export const generalCarouselClickEvent = commonActionEvent(
  'Carousel Click',
  (itemId: string | undefined) => ({
    '&&events': 'event247',
    eVar218: itemId,
  }),
);

/**
 * No `&&events` value is sent, so the selection is recognized by its hit name and `actionName`.
 */
export const quizSelectionAnalyticsEvent = actionEvent(
  'Quiz Selection',
  (pageName: string, quizSelection: string | undefined) => ({
    actionName: 'QuizSelection',
    pageName,
    quizSelection,
  }),
);

export const snapLensCardClickAnalyticsEvent = commonActionEvent('Snap Lens', () => ({
  '&&events': 'event262',
}));

/**
 * A missing or empty answer falls back to the submit type, so '' with 'modify' sends
 * `quizresponse: 'modify'`.
 */
export const pollAnalyticsEvent = actionEvent(
  'Quiz Submit',
  (pollId: string, submitType: 'submit' | 'modify', answer?: string) => ({
    actionName: 'quizsubmit',
    quizid: pollId,
    quizsubmittype: submitType,
    quizresponse: answer || submitType,
    evar219: pollId,
    '&&events': 'event407',
  }),
);

/**
 * The id is sent twice, under a key of its own and in `evar219`; the removal below mirrors this
 * with its own key.
 */
export const calendarAddNotifyAnalyticsEvent = actionEvent('Calendar Notify Add', (pollId: string) => ({
  actionName: 'CalendarNotifyAdd',
  calendarnotifyadd: pollId,
  evar219: pollId,
  '&&events': 'event401',
}));

export const calendarRemoveNotifyAnalyticsEvent = actionEvent('Calendar Notify Remove', (pollId: string) => ({
  actionName: 'CalendarNotifyRemove',
  calendarnotifyremove: pollId,
  evar219: pollId,
  '&&events': 'event402',
}));
