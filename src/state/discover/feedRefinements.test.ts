/** @brand tamsel */
import { waitFor } from '@testing-library/react-native';
import { logout } from '@/state/account/logout';
import { getTamselFeedRefinements } from '@/state/selectors/discover';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { saveFeedRefinements } from './feedRefinements';

it('shows the next shopper the whole feed after a sign-out', async () => {
  const store = createTestStore();
  await signInMember(store);
  await saveFeedRefinements(store.dispatch, [{ id: 'men', title: 'Men' }]);
  // Without this the last check could pass on a list that had never been filled.
  expect(getTamselFeedRefinements(store.getState())).toHaveLength(1);

  // The sign-out is all that happens between the two checks. The second one waits, as the list
  // need not be empty yet when `logout` resolves.
  await logout(store.dispatch);
  await waitFor(() => expect(getTamselFeedRefinements(store.getState())).toEqual([]));
});
