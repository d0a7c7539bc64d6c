/*
 * Changes a member's survey responses while requests fail, and checks that the screen admits each
 * failure. Every entry of `CHANGES` leads up to a state and returns one press, which tells whether
 * the screen shows success. An unbroken press gives the requests to break. For each of them the
 * lead-up is repeated, the press is made with the fault and then made again without it.
 */
import { PollTypes, usePolls } from '@/features/polls/usePolls';
import { Notification } from '@/foundation/toast/Notification';
import type { Failure } from '@/sandbox/http/breakages';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';
import { useNotifyMe } from '@/screens/Calendar/useNotifyMe';
import { signInMember } from '@/testing/createTestStore';
import { resetDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { Phone } from './Phone';
import { settle } from './settle';
import { targetsSince, withBroken } from './targets';

const TIMEOUT_MS = 60_000;
const { nextColour, regattaCapsule } = sampleSurveys;
const [firstOption, secondOption] = nextColour.answers;
const phone = new Phone();

/** Presses a button, checks that the screen tells the truth about it, and says whether it shows success. */
type Press = () => Promise<boolean>;

/**
 * Holds every response at the shop, so an exact comparison with it also finds duplicates.
 */
const answersAtShop = () => sandbox().shop.surveyResponses.map(({ answer }) => answer);

async function openPoll() {
  const screen = await phone.open(() => usePolls({ pollId: nextColour.id }, PollTypes.Poll));
  return async (option: string) => {
    // Cleared on each vote, as the spy outlives a press and would otherwise count toasts from
    // earlier ones.
    const toast = jest.spyOn(Notification, 'showToast').mockImplementation().mockClear();
    await settle(() => screen.state().setChoice(option));
    await settle(() => screen.state().onVoteHandler());

    const { isSubmitted, choice, sheet } = screen.state();
    // The choice must survive a failure, and either the thanks or exactly one error must show,
    // never both or neither.
    expect({ choice, thanks: sheet.isOpen, errors: toast.mock.calls.length }).toEqual({
      choice: option,
      thanks: isSubmitted,
      errors: isSubmitted ? 0 : 1,
    });
    // A changed vote has to replace the first. If it were added, two answers would be found here.
    if (isSubmitted) expect(answersAtShop()).toEqual([option]);
    return isSubmitted;
  };
}

async function openRelease() {
  const screen = await phone.open(() => useNotifyMe(regattaCapsule.id));
  return async (wanted: boolean) => {
    await settle(() => screen.state().toggle());
    const showsSuccess = screen.state().isSubscribed === wanted;
    // Ending a subscription must leave no response at all, while subscribing twice must still
    // leave one.
    if (showsSuccess) expect(answersAtShop()).toHaveLength(wanted ? 1 : 0);
    return showsSuccess;
  };
}

/** Each leads up to its press. */
const CHANGES: Record<string, () => Promise<Press>> = {
  async 'a first vote'() {
    const vote = await openPoll();
    return () => vote(firstOption);
  },
  async 'a changed vote'() {
    const vote = await openPoll();
    // Cast during the lead-up, before the requests are counted, so its own requests are not among
    // those that get broken.
    await vote(firstOption);
    return () => vote(secondOption);
  },
  async 'a subscription'() {
    const subscribe = await openRelease();
    return () => subscribe(true);
  },
  async 'an ended subscription'() {
    const subscribe = await openRelease();
    await subscribe(true);
    return () => subscribe(false);
  },
};

async function begin(leadUp: () => Promise<Press>) {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  await settle(() => signInMember(phone.store));
  return leadUp();
}

/** Breaks each request to the survey service in turn. A second press must then work, and never double a response. */
export function testSurveysUnder(failure: Failure): void {
  describe('a member’s response', () => {
    test.each(Object.entries(CHANGES))(
      'holds whichever request of %s is broken',
      async (_name, leadUp) => {
        const unbroken = await begin(leadUp);
        const earlier = sandbox().requests.length;
        expect(await unbroken()).toBe(true);

        for (const target of targetsSince(earlier)) {
          const press = await begin(leadUp);
          // Array elements are evaluated in order, so the broken press is over before the second
          // one starts. The first must report false and the second true.
          const outcomes = [await withBroken(target, failure, press), await press()];
          expect({ ...target, outcomes }).toEqual({ ...target, outcomes: [false, true] });
        }
      },
      TIMEOUT_MS,
    );
  });
}
