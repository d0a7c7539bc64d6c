/*
 * Turns quiz pages and presses into analytics names and events. Slugs decide everything: a page's
 * slug gives its screen name, a question's slug gives its group, and the slugs of page and choice
 * together pick the click events. Events are sent without waiting, so reporting does not hold up
 * the quiz.
 */
import {
  styleQuizKidsBabySizeClickAnalyticsEvent,
  styleQuizKidsBabyStyleClickAnalyticsEvent,
  styleQuizKidsCategoryClickAnalyticsEvent,
  styleQuizSelectionAnalyticsEvent,
  styleQuizStartNowAnalyticsEvent,
} from '@/analytics/events/styleQuiz';
import { styleQuizDivisionKeys } from '@/foundation/constants/styleQuiz';
import { isIntroPage, selectedSlugs } from './quizDocument';
import {
  DIVISION_QUESTION_CHOICE_SLUG_KIDS,
  INTERESTS_SLUG,
  KIDS_STYLES_PAGE_SLUG,
  SHOPPING_FOR_PAGE_SLUG,
} from './slugs';
import type { VorerozivoroChoice, VorerozivoroPage } from './types';

const DIVISION_SUFFIXES = { men: ':mens', women: ':womens', kids: ':kids', home: ':home' };

/** What follows "stylequiz" in the name of a page's screen view. */
export function getAnalyticsScreenViewPageNamePrefix({ slug }: VorerozivoroPage): string {
  if (slug === SHOPPING_FOR_PAGE_SLUG) return ':categories';
  if (slug === INTERESTS_SLUG) return ':interests';
  // The two exact slugs above come first; other pages go by how their slug begins, so
  // 'kids-styles-page' gives ':kids' when 'kids' is among the keys. A slug that matches nothing
  // adds no suffix.
  const division = styleQuizDivisionKeys.find((key) => slug?.startsWith(key));
  return division ? DIVISION_SUFFIXES[division] : '';
}

export function getQuizQuestionGroupId(questionSlug?: string | null): string | undefined {
  // 'division' is tested first and reported under another name. The rest return the word that was
  // found: 'brand_pref-men-selection' gives 'brand'.
  if (questionSlug?.includes('division')) return 'category';
  return ['style', 'brand', 'interest'].find((group) => questionSlug?.includes(group));
}

/**
 * Runs before the press is applied and does not look at `selected`, so unselecting a choice is
 * reported like selecting it.
 */
export function reportChoicePress(page: VorerozivoroPage, choice: VorerozivoroChoice) {
  const slug = choice.slug ?? '';
  const description = choice.description ?? '';
  if (isIntroPage(page) && slug === 'start now') void styleQuizStartNowAnalyticsEvent();
  if (page.slug === SHOPPING_FOR_PAGE_SLUG && slug === DIVISION_QUESTION_CHOICE_SLUG_KIDS) {
    void styleQuizKidsCategoryClickAnalyticsEvent();
  }
  if (page.slug === KIDS_STYLES_PAGE_SLUG) void styleQuizKidsBabySizeClickAnalyticsEvent(slug, description);
  // 'boys_2T-7_classic' passes this test and 'men_classic' does not.
  if (page.slug?.endsWith('_style_page') && /^(boys|girls)_/.test(slug)) {
    void styleQuizKidsBabyStyleClickAnalyticsEvent(page.slug, page.description ?? '', slug, description);
  }
}

/** Only a page's first question is reported. */
export function reportSelections({ questions }: VorerozivoroPage) {
  const question = questions?.[0];
  const group = getQuizQuestionGroupId(question?.slug);
  if (!question || !group) return;
  for (const slug of selectedSlugs(question)) void styleQuizSelectionAnalyticsEvent(group, slug);
}
