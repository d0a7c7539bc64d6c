/*
 * Checks the quiz's rules without rendering anything: how presses change a page, when the quiz is
 * finished, what is saved and reported, where the pictures drift, and how the modal is left. Small
 * builders make pages and conversations with just the fields that a case needs. The last group
 * replaces the navigator with a recorder and runs on fake timers.
 */
import {
  hasNothingSelected,
  isCarouselPage,
  isFinished,
  prepareStyleQuizGroupsData,
  withChoicePressed,
  withoutLastPage,
} from './conversation/quizDocument';
import {
  getAnalyticsScreenViewPageNamePrefix,
  getQuizQuestionGroupId,
  reportSelections,
} from './conversation/quizReports';
import type { VorerozivoroPage, VorerozivoroQuestion } from './conversation/types';
import { leaveQuizModal } from './leaveQuizModal';
import { calculateCarouselHeight, calculateFrameIndex, getItemPositionHelper } from './pages/loopGeometry';

/**
 * The defaults put a page at step 2 of 3, so it isn't the last one unless a test says so.
 */
const page = (fields: Partial<VorerozivoroPage>): VorerozivoroPage => ({
  currentStep: 2,
  totalSteps: 3,
  ...fields,
});

/**
 * One question, with a choice for each value given: true, false makes choice 0 with slug s0
 * selected and choice 1 with slug s1 not. An undefined value leaves its choice unmarked.
 */
const asking = (showAs: VorerozivoroQuestion['showAs'], ...selections: (boolean | undefined)[]) =>
  page({
    questions: [
      {
        question: 'q',
        slug: 'style',
        showAs,
        choices: selections.map((selected, choice) => ({ choice, slug: `s${choice}`, selected })),
      },
    ],
  });

const conversation = (...pages: VorerozivoroPage[]) => ({ project: 'key', locale: 'en', pages });

// A press takes the mark off a selected Slider choice, and adds to what a MultiSelect question
// has. With Buttons and Dropdown the pressed choice is the only one left selected, and pressing it
// again keeps it so.
test.each([
  ['Slider', 0, [false, false]],
  ['MultiSelect', 1, [true, true]],
  ['Buttons', 0, [true, false]],
  ['Dropdown', 1, [false, true]],
] as const)(
  'a %s question with its first choice selected, after a press on choice %i',
  (showAs, choice, after) => {
    expect(withChoicePressed(asking(showAs, true, false), { choice }, 'q')).toEqual(asking(showAs, ...after));
  },
);

test('only choices marked as unselected keep a page from going on', () => {
  expect(hasNothingSelected(asking('Slider', false, false))).toBe(true);
  // An unmarked choice isn't the same as an unselected one, so a single undefined is enough to let
  // the page go on.
  expect(hasNothingSelected(asking('Slider', false, undefined))).toBe(false);
});

test('the quiz is finished by its last step being complete', () => {
  // The second page is at the last step but not complete. The third is complete but gets the
  // default step 2 of 3.
  const pages = [{ currentStep: 3, complete: true }, { currentStep: 3 }, { complete: true }].map(page);
  expect(pages.map(isFinished)).toEqual([true, false, false]);
});

test('going back reopens the page before with all that it held, and there is none before the first', () => {
  // ownField stands for a field that the rules don't know, and it must survive the way back.
  const first = { ...asking('Slider', true), complete: true, ownField: 1 };
  expect(withoutLastPage(conversation(first, page({})))?.pages).toEqual([{ ...first, complete: false }]);
  expect(withoutLastPage(conversation(first))).toBeUndefined();
});

test('the saved answers clear the brands first, and name a question that was skipped', () => {
  // The first page asks nothing and adds no answer. The second gives one for each selected choice,
  // s0 and s2, and the third, with none selected, gives a single answer without a choice.
  const answers = prepareStyleQuizGroupsData(
    conversation(page({}), asking('Slider', true, false, true), asking('Slider', false)),
  );
  expect(answers.map(({ questionSlug, slug }) => `${questionSlug}=${slug}`)).toEqual([
    'brand_pref-men-selection=',
    'brand_pref-women-selection=',
    'brand_pref-kids-selection=',
    'style=s0',
    'style=s2',
    'style=',
  ]);
});

test('the service may send null for what is empty', () => {
  const empty = page({ slug: null, questions: null });
  // The fallback is there for the types alone, as the builder always puts in one question.
  const [question = { question: 'q' }] = asking('Slider', true).questions ?? [];
  const unnamed = page({ slug: null, questions: [{ ...question, slug: null }] });
  // The three are the answers that clear the brands. The unnamed question adds none, although its
  // choice is selected.
  expect(prepareStyleQuizGroupsData(conversation(empty, unnamed))).toHaveLength(3);
  expect([hasNothingSelected(empty), isCarouselPage(empty)]).toEqual([true, false]);
  for (const each of [empty, unnamed]) expect(() => reportSelections(each)).not.toThrow();
});

test('pages and questions are reported under their topics', () => {
  // The last slug belongs to no topic and gets an empty prefix.
  const slugs = ['shopping-for-page', 'women-brands-page', 'men-fit-page', 'interests-page', 'intro-page'];
  expect(slugs.map((slug) => getAnalyticsScreenViewPageNamePrefix(page({ slug })))).toEqual([
    ':categories',
    ':womens',
    ':mens',
    ':interests',
    '',
  ]);
  // The ending weighs more than the start in brand-style, which is a style, but division-style
  // still counts as a category. A slug that matches nothing gives undefined.
  expect(['division-style', 'brand-style', 'brand', 'fit'].map(getQuizQuestionGroupId)).toEqual([
    'category',
    'style',
    'brand',
    undefined,
  ]);
});

test('the drifting pictures go round their slots', () => {
  // 8 wraps to 1, and 15 leaves 7 when divided by 8, which gives 8.
  expect([1, 8, 9, 15].map(calculateFrameIndex)).toEqual([2, 1, 2, 8]);
  // A width of 400 makes the height 264. Slot 3 then lies at -0.055 of 400, which is -22, and at
  // -0.064 of 264, which rounds to -17.
  expect(getItemPositionHelper(3, calculateCarouselHeight(400), 400)).toEqual({ x: -22, y: -17 });
});

describe('leaving the modal', () => {
  const HOME = '/for-you';
  // Leaving takes up to two pauses of a second, which fake timers pass at once.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // Each row holds the origin, whether the quiz was skipped, what the opener is told and which
  // moves the navigator made. The result is empty when the modal has navigated itself or was
  // opened from the filter modal.
  test.each([
    [{ navigates: true, fromStyleQuizScreen: true }, false, {}, ['pop', HOME]],
    [{ navigates: true, fromFilterModal: true }, true, {}, [HOME]],
    [{ navigates: true }, false, { path: HOME, redirectRoutePath: HOME }, []],
    [{ navigates: false, fromFilterModal: true }, false, {}, []],
    [{ navigates: false }, true, { redirectRoutePath: HOME }, []],
  ])('opened with %j, skipped: %s', async ({ navigates, ...origin }, skipped, result, expectedMoves) => {
    const moves: unknown[] = [];
    const navigator = {
      pop: async () => void moves.push('pop'),
      open: async (path: unknown) => void moves.push(path),
    };
    // Not awaited yet, since the pauses end only when the timers are run below. The async run also
    // reaches the second pause, which is set after the first has ended.
    const leaving = leaveQuizModal({ ...origin, navigator: navigates ? navigator : undefined }, skipped);
    await jest.runAllTimersAsync();
    expect([await leaving, moves]).toEqual([result, expectedMoves]);
  });
});
