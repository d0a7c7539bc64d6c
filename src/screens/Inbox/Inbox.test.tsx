import { act, screen } from '@testing-library/react-native';
import { BrazeHelper } from '@/analytics/braze/BrazeHelper';
import { DataContext } from '@/framework/navigator/routeContexts';
import { InboxMessage } from '@/screens/InboxMessage/InboxMessage';
import { logout } from '@/state/account/logout';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { Inbox } from './Inbox';

test('a member’s messages, also an open one, are gone with the sign-out', async () => {
  const store = createTestStore();
  await signInMember(store);
  const [inboxContentCard] = await BrazeHelper.getContentCards();
  renderWithApp(
    <>
      <Inbox componentId="inbox" />
      <DataContext value={{ cardId: inboxContentCard?.id }}>
        <InboxMessage componentId="message" />
      </DataContext>
    </>,
    { store },
  );
  const title = inboxContentCard?.title ?? 'none';
  await screen.findByRole('heading', { name: title });
  expect(await screen.findAllByText(title)).toHaveLength(2);

  await act(() => logout(store.dispatch));
  expect(screen.queryAllByText(title)).toEqual([]);
});
