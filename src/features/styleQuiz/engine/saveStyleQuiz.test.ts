/*
 * Follows the recommendations' loading flag through a failed save, a first save and a repeated
 * one. The steps share one store, and the last starts from the account that the second returned,
 * so their order matters.
 */
import { getStyleQuizLoading } from '@/state/selectors/product';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { saveStyleQuiz } from './saveStyleQuiz';

// `saveStyleQuiz` reloads the stories from this module, which this test does not need.
jest.mock('@/state/discover/fetchDiscover');

const answers = [{ questionSlug: 'division-selection', slug: 'kids' }];

test('the recommendations wait only for answers that were saved and differ', async () => {
  const store = createTestStore();
  const account = await signInMember(store);
  const isWaiting = () => getStyleQuizLoading(store.getState());

  sandbox().breakRequest(/^PATCH .*\/customers\//, { status: 500 });
  await expect(saveStyleQuiz(store.dispatch, account, answers)).rejects.toThrow();
  expect(isWaiting()).toBe(false);

  const saved = await saveStyleQuiz(store.dispatch, account, answers);
  expect(saved?.c_vorerozivoroStyleQuiz?.division).toEqual(['kids']);
  expect(isWaiting()).toBe(true);

  // The same answers again: the saved account already has them, so no wait remains.
  await saveStyleQuiz(store.dispatch, saved ?? null, answers);
  expect(isWaiting()).toBe(false);
});
