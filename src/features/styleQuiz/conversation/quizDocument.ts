import { INTERESTS_SLUG, INTRO_PAGE_SLUG } from './slugs';
import type {
  Identifier,
  StyleQuizAnswer,
  VorerozivoroChoice,
  VorerozivoroData,
  VorerozivoroPage,
  VorerozivoroQuestion,
} from './types';

/** Sent empty before the answers, so that brands from an earlier quiz do not outlive it. */
const BRAND_QUESTION_SLUGS = ['men', 'women', 'kids'].map((division) => `brand_pref-${division}-selection`);

export const lastPageOf = (document?: VorerozivoroData) => document?.pages?.at(-1);

export const isFinished = ({ complete, currentStep, totalSteps }: VorerozivoroPage) =>
  complete === true && typeof currentStep === 'number' && currentStep === totalSteps;

export const isIntroPage = ({ slug }: VorerozivoroPage) => slug === INTRO_PAGE_SLUG;

export const isBrandsPage = ({ slug }: VorerozivoroPage) => Boolean(slug?.endsWith('brands-page'));

export const isCarouselPage = ({ slug }: VorerozivoroPage) =>
  ['styles-page', 'brands-page', INTERESTS_SLUG].some((ending) => slug?.endsWith(ending));

/** Whether a question takes one choice, which completes its page. */
export const sendsAtOnce = ({ showAs }: VorerozivoroQuestion) =>
  showAs === 'Buttons' || showAs === 'Dropdown';

export const takesSeveral = ({ showAs }: VorerozivoroQuestion) =>
  showAs === 'MultiSelect' || showAs === 'Slider';

/** A choice that the service has not marked either way does not count as unselected. */
export const hasNothingSelected = ({ questions }: VorerozivoroPage) =>
  (questions ?? []).every(
    (question) =>
      sendsAtOnce(question) || (question.choices ?? []).every(({ selected }) => selected === false),
  );

export const selectedSlugs = ({ choices }: VorerozivoroQuestion) =>
  (choices ?? []).flatMap(({ selected, slug }) => (selected && slug ? slug : []));

/** The page after a press on one of its choices. */
export function withChoicePressed(
  page: VorerozivoroPage,
  pressed: VorerozivoroChoice,
  questionId: Identifier,
): VorerozivoroPage {
  const choicesOf = (question: VorerozivoroQuestion) =>
    question.choices?.map((choice) => {
      const isPressed = choice.choice === pressed.choice;
      if (sendsAtOnce(question)) return { ...choice, selected: isPressed };
      return isPressed ? { ...choice, selected: !choice.selected } : choice;
    });

  return {
    ...page,
    questions: page.questions?.map((question) =>
      question.question === questionId ? { ...question, choices: choicesOf(question) } : question,
    ),
  };
}

/** The document with `page` in place of its last one. */
export const getNewVorerozivoroData = (
  document: VorerozivoroData,
  page: VorerozivoroPage,
): VorerozivoroData => ({ ...document, pages: [...(document.pages ?? []).slice(0, -1), page] });

/** The document that opens the page before again, with its selections; nothing on the first page. */
export function withoutLastPage(document: VorerozivoroData): VorerozivoroData | undefined {
  const shortened = { ...document, pages: document.pages?.slice(0, -1) };
  const previous = lastPageOf(shortened);
  return previous && getNewVorerozivoroData(shortened, { ...previous, complete: false });
}

function answersTo(question: VorerozivoroQuestion): StyleQuizAnswer[] {
  const { slug: questionSlug, choices } = question;
  if (!questionSlug || !choices) return [];
  const slugs = selectedSlugs(question);
  return (slugs.length > 0 ? slugs : ['']).map((slug) => ({ questionSlug, slug }));
}

/** The answers as the account stores them. */
export const prepareStyleQuizGroupsData = ({ pages = [] }: VorerozivoroData): StyleQuizAnswer[] => [
  ...BRAND_QUESTION_SLUGS.map((questionSlug) => ({ questionSlug, slug: '' })),
  ...pages.flatMap(({ questions }) => questions?.flatMap(answersTo) ?? []),
];
