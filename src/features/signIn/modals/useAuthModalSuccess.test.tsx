/*
 * Checks that the data loaded after a style quiz reflects the answers saved during it, whichever
 * way the modal closes. Modal runs the hook with the quiz forced and exposes its result through a
 * module variable, so the test can report a success, save an answer and then end the quiz by its
 * callback or by unmounting.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Injector } from '@/framework/di/Injector';
import { editAccount } from '@/state/account/profile';
import { requestsTo } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { STYLE_QUIZ_DRAWER_TOKEN, type StyleQuizDrawerProps } from './styleQuizDrawer';
import { useAuthModalSuccess } from './useAuthModalSuccess';

let modal: ReturnType<typeof useAuthModalSuccess> | undefined;
let close: StyleQuizDrawerProps['closeStyleQuiz'] | undefined;

function Modal() {
  // The settle callback unmounts the screen, so both rows end in the effect cleanup that starts
  // the load.
  modal = useAuthModalSuccess({ componentId: 'modal', forceShowStyleQuizModal: true }, () =>
    screen.unmount(),
  );
  return modal.quizDrawer;
}

/** A quiz that is being completed ends with what it was given before its answers were saved. */
function Drawer({ closeStyleQuiz }: StyleQuizDrawerProps) {
  // Keeps the first callback even if the drawer renders again, so the quiz is closed through a
  // function made before the answers changed.
  close ??= closeStyleQuiz;
  return null;
}

test.each([
  ['its end', () => close?.()],
  ['a link', () => screen.unmount()],
])('the stories that load after a quiz that is closed by %s follow its new answers', async (_, leave) => {
  Injector.provide({ provide: STYLE_QUIZ_DRAWER_TOKEN, useValue: Drawer });
  const store = createTestStore();
  const account = await signInMember(store);
  renderWithApp(<Modal />, { store });
  await act(async () => modal?.handleSuccess(account));
  const c_styleQuizData = [{ questionSlug: 'division-selection', slug: 'kids' }];
  await act(() => editAccount(store.dispatch, account.customerId ?? '', { c_styleQuizData }));

  await act(async () => leave());
  // Exactly one request is expected, so closing must not start the load twice.
  await waitFor(() => expect(requestsTo('/fetchInbox/')).toHaveLength(1));
  expect(decodeURIComponent(requestsTo('/fetchInbox/')[0]?.body ?? '')).toContain('kids');
});
