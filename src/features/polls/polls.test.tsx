/*
 * Renders the grid poll for a signed-in member whose stored answer matches none of its cards, and
 * follows the vote button from there to a new choice.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getEmail } from '@/state/selectors/account';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { PollWithGrid } from './PollWithGrid';

test('a vote for what is no longer among the cards can be changed', async () => {
  const store = createTestStore();
  await signInMember(store);
  // Built after signing in, because the record has to carry the member's own email.
  const record = { id: '1', email: getEmail(store.getState()), answer: 'gone', existingResponseId: '9' };
  fakeDevice.storage.set('alchemerPolls', JSON.stringify([record]));

  renderWithApp(<PollWithGrid pollId="1" items={[{ optionId: 'a', header: { value: 'The Polo' } }]} />, {
    store,
  });
  // The answer "gone" is not empty, so the title speaks of an update, yet its place is -1, so
  // there is nothing to submit.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Update Vote' })).toBeDisabled());
  fireEvent.press(screen.getByRole('checkbox', { name: 'Poll option, The Polo' }));
  expect(screen.getByRole('button', { name: 'Update Vote' })).toBeEnabled();
});
