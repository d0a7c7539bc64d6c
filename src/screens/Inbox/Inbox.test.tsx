/*
 * Tests the inbox and an open message inside the app's providers, with a signed-in member and
 * staged vendor answers. Each test takes its card from BrazeHelper first, so that it knows the id
 * to put in the route data and the title to look for. Between them they cover a failed read, the
 * sign-out and the picture's height.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { BrazeHelper } from '@/analytics/braze/BrazeHelper';
import { sleep } from '@/foundation/utils/sleep';
import { DataContext } from '@/framework/navigator/routeContexts';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { InboxMessage } from '@/screens/InboxMessage/InboxMessage';
import { logout } from '@/state/account/logout';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sentTo } from '@/testing/vendors';
import { Inbox } from './Inbox';

test('an open message outlasts a failed read, and no read brings on the next', async () => {
  const store = createTestStore();
  await signInMember(store);
  const [card] = await BrazeHelper.getContentCards();
  renderWithApp(
    <DataContext value={{ cardId: card?.id }}>
      <InboxMessage componentId="message" />
    </DataContext>,
    { store },
  );
  const title = await screen.findByRole('heading', { name: card?.title });
  // Staged only after the title has appeared, so that the failure meets a later read and not the
  // one that brought the message.
  stageVendorAnswer('braze', 'getContentCards', new Error('busy'));
  const reads = () => sentTo('braze', 'getContentCards').length;
  // The reads made so far, such as the test's own, are in this count, so only the growth from here
  // matters.
  const before = reads();
  // The second look comes after a second and a half.
  await waitFor(() => expect(reads()).toBe(before + 1), { timeout: 3000 });
  // Gives a further read, if the failed one set it off, time to show up in the count.
  await act(() => sleep(100));

  expect(title).toBeOnTheScreen();
  expect(reads()).toBe(before + 1);
});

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
  // One title comes from the list and one from the open message; this proves that both were there
  // before the sign-out removes them.
  expect(await screen.findAllByText(title)).toHaveLength(2);

  await act(() => logout(store.dispatch));
  expect(screen.queryAllByText(title)).toEqual([]);
});

test('a message’s picture comes to rest, though each size in which Android loads it rounds its shape anew', async () => {
  const store = createTestStore();
  await signInMember(store);
  // The card must have a picture, or no Image would be rendered to fire the load event on.
  const card = (await BrazeHelper.getContentCards()).find(({ image }) => image);
  renderWithApp(
    <DataContext value={{ cardId: card?.id }}>
      <InboxMessage componentId="message" />
    </DataContext>,
    { store },
  );
  await screen.findByRole('heading', { name: card?.title });
  // One pixel more or less in the source moves the scaled height by less than the tolerance: at a
  // screen width of 750, 607 gives 421.5 and 608 gives 422.2. The first height must therefore stay
  // for all three loads.
  const heights = [607, 608, 607].map((height) => {
    fireEvent(screen.UNSAFE_getByType(Image), 'load', { source: { width: 1080, height } });
    return StyleSheet.flatten(screen.UNSAFE_getByType(Image).props.style).height;
  });
  expect(new Set(heights).size).toBe(1);
  // Equal heights alone would also come from ignored loads. On a screen at least 500 wide, a
  // height below 500 shows that the square was given up for the picture's shape.
  expect(heights[0]).toBeLessThan(500);
});
