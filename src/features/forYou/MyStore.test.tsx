import { screen } from '@testing-library/react-native';
import { sampleStores } from '@/sandbox/catalogue/samples';
import { createTestStore, giveOwnStore } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { MyStore } from './MyStore';

test('a saved store that is closed today says so, and no hour', async () => {
  const store = createTestStore();
  await giveOwnStore(store, sampleStores.withoutPickUp);
  renderWithApp(<MyStore />, { store });

  expect(screen.getByText('CLOSED')).toBeOnTheScreen();
  expect(screen.queryByText(/Open today/)).toBeNull();
});
