/*
 * Describes the steps of the style quiz as hits, from the start, skip and back buttons through the
 * selections to the submission. The steps share the hit name 'Style Quiz' and are told apart by
 * actionName and eventName, while the submission has a hit name of its own.
 */
import { commonActionEvent, loginState } from './defineEvent';

export const styleQuizStartNowAnalyticsEvent = commonActionEvent('Style Quiz', () => ({
  actionName: 'styleQuizStartNowClick',
  eventName: 'Style Quiz Start Now Click',
  '&&events': 'event242',
}));

export const styleQuizSkipForNowAnalyticsEvent = commonActionEvent('Style Quiz', () => ({
  actionName: 'styleQuizSkipForNowClick',
  eventName: 'Style Quiz Skip For Now Click',
  '&&events': 'event237',
}));

export const styleQuizBackButtonAnalyticsEvent = commonActionEvent('Style Quiz', () => ({
  actionName: 'styleQuizBackButtonClick',
  eventName: 'Style Quiz Back Button Click',
  '&&events': 'event236',
}));

/**
 * Sets no '&&events', as do the two kids and baby events below, so these clicks are identified by
 * their names and fields alone.
 */
export const styleQuizKidsCategoryClickAnalyticsEvent = commonActionEvent('Style Quiz', () => ({
  actionName: 'styleQuizKidsCategoryClick',
  eventName: 'Style Quiz Kids Category Click',
}));

export const styleQuizKidsBabySizeClickAnalyticsEvent = commonActionEvent(
  'Style Quiz',
  (sizeId: string, sizeName: string) => ({
    actionName: 'styleQuizKidsBabySizeClick',
    eventName: 'Style Quiz Kids & Baby Size Click',
    kidsBabySizeId: sizeId,
    kidsBabySizeName: sizeName,
  }),
);

export const styleQuizKidsBabyStyleClickAnalyticsEvent = commonActionEvent(
  'Style Quiz',
  (stepId: string, stepDescription: string, styleId: string, styleName: string) => ({
    actionName: 'styleQuizKidsBabyStyleClick',
    eventName: 'Style Quiz Kids & Baby Style Click',
    kidsBabyQuizStepId: stepId,
    kidsBabyQuizStepDescription: stepDescription,
    kidsBabyStyleId: styleId,
    kidsBabyStyleName: styleName,
  }),
);

/**
 * The question becomes part of the key: group 'Color' with choice 'blue' is sent as selectedColor:
 * '[blue]'. Answers to different questions thus land in different fields.
 */
export const styleQuizSelectionAnalyticsEvent = commonActionEvent(
  'Style Quiz',
  (questionGroupId: string, choiceSlug: string) => ({
    actionName: 'styleQuizStepClick',
    eventName: 'Style Quiz Step Click',
    [`selected${questionGroupId}`]: `[${choiceSlug}]`,
    '&&events': 'event202',
  }),
);

/**
 * Takes no answers, since the selections were reported as they were made.
 */
export const styleQuizSubmittedAnalyticsEvent = commonActionEvent('Quiz Submitted', (userId?: string) => ({
  ...loginState(userId),
  '&&events': 'event250',
}));
