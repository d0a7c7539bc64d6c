/*
 * Reports tab and back taps, campaign parameters and chat starts as actions sent within the call,
 * without the common properties.
 */
import { actionEvent } from './defineEvent';

export const bottomNavClickAnalyticsEvent = actionEvent(
  'Bottom nav click',
  (tabIndex: number, tabId: string | undefined) => ({
    tabIndex,
    tabId,
    '&&events': 'event12',
  }),
);

export const backButtonClickAnalyticsEvent = actionEvent('Back button click', (currentPageName: string) => ({
  actionName: 'back',
  currentPageName,
  '&&events': 'event258',
}));

/**
 * The key type admits only names that start with `utm_`; the parameters are copied unchanged.
 */
export const utmParametersAnalyticsEvent = actionEvent(
  'utmparameters',
  (parameters: Partial<Record<`utm_${string}`, string>>) => ({
    ...parameters,
  }),
);

export const initiatesChatAnalyticsEvent = actionEvent('Chat Start', () => ({
  identifier: 'Chat Start',
  '&&events': 'event52',
}));
