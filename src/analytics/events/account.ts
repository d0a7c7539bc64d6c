/*
 * Defines the Adobe events for account settings, customer service, app icon choice and feedback
 * prompts. Each sender joins a fixed hit name to a function producing the fields, with loginState
 * adding the user's login fields where a user ID is accepted.
 */
import { actionEvent, commonActionEvent, loginState } from './defineEvent';

/**
 * Its keys also form AppFeedbackLocation, so a new location added here becomes a valid argument
 * for the feedback event.
 */
const FEEDBACK_ACTIONS = {
  PDP: 'PDP:ShareFeedback',
  FOR_YOU: 'ForYou:StartMessage',
  ACCOUNT: 'Account:ShareFeedback',
};

export type AppFeedbackLocation = keyof typeof FEEDBACK_ACTIONS;

export const accountProfileUpdateAnalyticsEvent = actionEvent('Profile update', (userId?: string) => ({
  actionName: 'accountUpdate',
  ...loginState(userId),
  '&&events': 'event39',
}));

export const contactUsSubmissionAnalyticsEvent = actionEvent('Contact Us submission', (userId?: string) => ({
  identifier: 'contactCustomerService',
  ...loginState(userId),
  '&&events': 'event51',
}));

export const faceTouchIdOffAnalyticsEvent = actionEvent('Face/Touch ID off', (userId?: string) => ({
  actionName: 'biometricOff',
  ...loginState(userId),
  '&&events': 'event265',
}));

export const customizeAppIconAnalyticsEvent = commonActionEvent('Homepage Icon Personalization', () => ({
  actionName: 'Homepage Icon Click In Settings',
}));

export const chooseAppIconBannerAnalyticsEvent = commonActionEvent('Homepage Icon Personalization', () => ({
  actionName: 'Homepage Icon Banner Click',
}));

/**
 * The title is sent with a suffix, so 'Navy' is reported as 'Navy Icon'.
 */
export const saveAppIconAnalyticsEvent = commonActionEvent(
  'Homepage Icon Personalization',
  (iconTitle: string) => ({
    actionName: '',
    selectedicon: `${iconTitle} Icon`,
    '&&events': 'event279',
  }),
);

/**
 * The same text goes out under two keys, so FOR_YOU sends 'ForYou:StartMessage' as both actionName
 * and a.action.
 */
export const clickAppFeedbackAnalyticsEvent = commonActionEvent(
  'App Feedback',
  (location: AppFeedbackLocation) => ({
    actionName: FEEDBACK_ACTIONS[location],
    'a.action': FEEDBACK_ACTIONS[location],
    '&&events': 'event235',
  }),
);
