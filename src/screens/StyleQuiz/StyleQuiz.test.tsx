/*
 * Checks where the app ends up after the quiz link is opened, for a member and for a guest. The
 * member cases replace showModal with a fake quiz that leaves through the real leaveQuizModal, so
 * the navigation under test is the screen's own.
 */
import { act, waitFor } from '@testing-library/react-native';
import { leaveQuizModal } from '@/features/styleQuiz/leaveQuizModal';
import { sleep } from '@/foundation/utils/sleep';
import * as modals from '@/framework/modals/showModal';
import { shareTestStore, signInMember } from '@/testing/createTestStore';
import { launchApp } from '@/testing/launchApp';
import { startWholeApp } from '@/testing/startWholeApp';

const LINK = '/account/support';

async function launchAsMember() {
  const launched = await launchApp();
  const { store } = launched.app;
  if (!store) throw new Error('The app has no store.');
  // Signing in changes the store of the running app, so it is wrapped in act to let the screens
  // catch up.
  await act(() => signInMember(shareTestStore(store)));
  return launched;
}

test.each([
  { link: 'no link', shown: '/for-you' },
  { link: 'a link during the save', shown: LINK },
  { link: 'a link as it closes', shown: LINK },
])('after $link the quiz ends at $shown', async ({ link, shown }) => {
  const { navigator } = await launchAsMember();
  // The case's name decides when the link arrives: before leaving starts for "save", or 300 ms
  // into it for "closes". The leaving promise is not awaited until the end, so that the second
  // link can overlap it.
  const quiz = jest.fn(async (_modal: unknown, props: unknown) => {
    if (link.includes('save')) await navigator.open(LINK);
    const leaving = leaveQuizModal(Object(props), false);
    await sleep(300);
    if (link.includes('closes')) await navigator.open(LINK);
    return leaving;
  });
  jest.spyOn(modals, 'showModal').mockImplementation(quiz);

  await act(() => navigator.open('/stylequiz'));
  await waitFor(() => expect(quiz).toHaveBeenCalled());
  // The mock's first result is the promise of the fake quiz. Awaiting it lets the leaving finish
  // before the path is read.
  await act(async () => void (await quiz.mock.results[0]?.value));
  expect(navigator.location.pathname).toBe(shown);
});

test('a guest signs in before the quiz, as its answers could not be kept', async () => {
  const { navigator } = await startWholeApp();
  await act(() => navigator.open('/stylequiz'));
  await waitFor(() => expect(navigator.location.pathname).toBe('/sign-in'));
  expect(navigator.location.state).toMatchObject({ openStyleQuizModal: true, redirectTo: '/stylequiz' });
});
