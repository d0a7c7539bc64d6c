/*
 * Renders the saved-store card for a store that is closed today, one that can't be read for a
 * while, and one that no longer exists. Each test gives the shopper a store before rendering.
 */
import { act, screen } from '@testing-library/react-native';
import { sampleStores } from '@/sandbox/catalogue/samples';
import { createTestStore, giveOwnStore } from '@/testing/createTestStore';
import { leaveAndReturn } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { MyStore } from './MyStore';

test('a saved store that is closed today says so, and no hour', async () => {
  const store = createTestStore();
  await giveOwnStore(store, sampleStores.withoutPickUp);
  renderWithApp(<MyStore />, { store });

  expect(screen.getByText('CLOSED')).toBeOnTheScreen();
  expect(screen.queryByText(/Open today/)).toBeNull();
});

test('who has saved a store is not asked to save one because it cannot be read', async () => {
  const store = createTestStore();
  // Fails every matching request until `mend`, so that a repeated read can't succeed before the
  // error is checked.
  const outage = sandbox().breakRequest('/stores/', { status: 503 }, { times: Infinity });
  await giveOwnStore(store, sampleStores.stocked);
  renderWithApp(<MyStore />, { store });
  expect(await screen.findByText('Something went wrong, please try again later')).toBeOnTheScreen();
  // An error must not look like having no store, or the shopper would be asked to save one again.
  expect(screen.queryByText('Save a Store')).toBeNull();

  outage.mend();
  // Coming back to the app is what prompts the new read; nothing is pressed here.
  act(leaveAndReturn);
  expect(await screen.findByText('Madison Avenue')).toBeOnTheScreen();
});

test('a saved store that is no more leaves room for another', async () => {
  const store = createTestStore();
  await giveOwnStore(store, 'closed');
  renderWithApp(<MyStore />, { store });
  expect(screen.getByText('Save a Store')).toBeOnTheScreen();
});
