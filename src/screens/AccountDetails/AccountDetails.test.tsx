/*
 * Checks that a saved-changes notice is shown once and does not return when the screen restarts
 * after sign-out.
 */
import { act, screen } from '@testing-library/react-native';
import { DataContext } from '@/framework/navigator/routeContexts';
import { logout } from '@/state/account/logout';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { AccountDetails } from './AccountDetails';

test('what was saved is said once, and not again to who comes after the member', async () => {
  const store = createTestStore();
  await signInMember(store);
  // One object serves the whole test: the screen remembers shown notices by identity, so an equal
  // copy would count as new.
  const routeData = { notification: { type: 'success', message: 'Changes Saved' } };
  renderWithApp(
    <DataContext value={routeData}>
      <AccountDetails componentId="details" />
    </DataContext>,
    { store },
  );
  expect(screen.getByText('Changes Saved')).toBeOnTheScreen();

  await act(() => logout(store.dispatch));
  // Proves the screen is still rendered, so the missing notice is not just an empty tree.
  expect(screen.getByText('Sign Out')).toBeOnTheScreen();
  expect(screen.queryByText('Changes Saved')).toBeNull();
});
