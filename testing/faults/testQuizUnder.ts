/*
 * Plays a member through the style quiz, one settled press at a time, and checks after each press
 * that an error was shown exactly when the quiz should have moved on but stayed. One run without
 * faults comes first, and the requests it sent become the list of targets. The quiz is then taken
 * again from a fresh sign-in for each target, with that request broken. Every run must end with
 * the same stored answers, so a broken request may cost a repeated press but no answer.
 */
import { useStyleQuizProducts } from '@/features/engagement/carousels/todaysEdit/useStyleQuizProducts';
import { isFinished, selectedSlugs, sendsAtOnce } from '@/features/styleQuiz/conversation/quizDocument';
import { useVorerozivoro } from '@/features/styleQuiz/engine/useVorerozivoro';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { getStyleQuizPreferences } from '@/state/selectors/account';
import { sandbox } from '@/testing/sandbox';
import { expectNothingLoading, expectSameShopper } from './invariants';
import { Phone } from './Phone';
import { settle } from './settle';
import { targetsSince, withBroken } from './targets';
import { accountAtShop, signInAfresh } from './testAccountChangesUnder';

const QUIZ_TIMEOUT_MS = 180_000;
/** The quiz takes nine presses, and one more when a request is broken. */
const MAX_PRESSES = 10;
/**
 * The order here plays no part: the first of a question's choices whose slug is listed gets
 * pressed.
 */
const CHOSEN = ['start now', 'home', 'bath', 'home_bold', 'arts'];

const phone = new Phone();

type Quiz = ReturnType<typeof useVorerozivoro>;

/** The press that a member who wants `CHOSEN` makes next, and whether it must lead on from the page. */
function nextPress({ conversation, completeStyleQuiz }: Quiz) {
  const { page } = conversation;
  if (page && isFinished(page)) return { press: completeStyleQuiz, leadsOn: true };
  const question = page?.questions?.[0];
  const choice = question?.choices?.find(({ slug }) => CHOSEN.includes(slug ?? ''));
  if (!question || !choice) throw new Error('The quiz shows nothing to press.');
  return selectedSlugs(question).length > 0
    ? { press: conversation.onCompletePage, leadsOn: true }
    : { press: () => conversation.onPressChoice(choice, question.question), leadsOn: sendsAtOnce(question) };
}

async function takeQuiz() {
  const closeStyleQuiz = jest.fn();
  // The banner has gone again by the time all is quiet.
  let hasShownError = false;
  const open = () =>
    phone.open(() => {
      const quiz = useVorerozivoro({ closeStyleQuiz, currentScreenRoutePath: '', externalLoaderTimeout: 0 });
      // Runs on every render, so an error that shows for a single render is still remembered after
      // the press has settled.
      hasShownError ||= quiz.conversation.showsError;
      return quiz;
    });
  const first = await open();
  // A failed first load is met by opening the screen once more. A second failure is not caught
  // here, and the first press would then throw.
  const screen = first.state().conversation.hasFirstLoadFailed ? await open() : first;

  for (let presses = 0; presses < MAX_PRESSES && closeStyleQuiz.mock.calls.length === 0; presses += 1) {
    // Has to be read before the press, since staying on the page is judged by whether `held` is
    // still the same object afterwards.
    const { held } = screen.state().conversation;
    const { press, leadsOn } = nextPress(screen.state());
    hasShownError = false;
    await settle(press);
    const hasStayed = screen.state().conversation.held === held && closeStyleQuiz.mock.calls.length === 0;
    // Picking a choice that isn't sent at once gives `leadsOn` false, so no error may show
    // although `held` may be unchanged.
    expect({ hasShownError }).toEqual({ hasShownError: leadsOn && hasStayed });
  }

  expect(closeStyleQuiz.mock.calls).toEqual([[]]);
  expect(accountAtShop().profile.c_vorerozivoroStyle).toEqual(['home_bold']);
  expect(getStyleQuizPreferences(phone.store.getState())).toMatchObject({
    division: ['home'],
    interests: ['arts'],
  });
  expectNothingLoading(phone, { showsSuccess: true, isLoading: false });
  await expectSameShopper(phone, shopSamples.member.id);
}

async function begin() {
  await signInAfresh(phone);
  await phone.open(useStyleQuizProducts);
}

/** Takes the style quiz once without faults, and then once for each of its requests, breaking that one. */
export function testQuizUnder(failure: Failure): void {
  describe('the style quiz', () => {
    test(
      'loses no answer whichever of its requests is broken',
      async () => {
        await begin();
        const earlier = sandbox().requests.length;
        await takeQuiz();

        // The targets come from the unbroken run, so a request that is sent only after a fault is
        // never broken itself.
        for (const target of targetsSince(earlier)) {
          await begin();
          await withBroken(target, failure, takeQuiz);
        }
      },
      QUIZ_TIMEOUT_MS,
    );
  });
}
