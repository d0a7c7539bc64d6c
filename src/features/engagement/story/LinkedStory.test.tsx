/*
 * Opens linked stories in a rendered app and checks where each link ends: at the story, at an
 * offer to try again, or at a web article. The first two tests share a helper that loads the inbox
 * and then takes one story out of it, so the screen has to read the inbox again to find it.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { discoverActions } from '@/state/discover/discoverActions';
import { fetchDiscoverAction } from '@/state/discover/fetchDiscover';
import { getDiscoverMessages } from '@/state/selectors/discover';
import { createTestStore } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { LinkedStory } from './LinkedStory';

/** The app has been open since before the story was published. */
async function openNewStory() {
  // The inbox is loaded for real first, so that the story taken out is one the next read brings
  // back.
  const store = createTestStore();
  const getMessages = () => getDiscoverMessages(store.getState()) ?? [];
  void fetchDiscoverAction(store.dispatch);
  await waitFor(() => expect(getMessages()).not.toEqual([]));
  const story = getMessages().find(({ content }) => content?.story);
  // Compares by identity, which takes out just the message found above.
  const earlier = getMessages().filter((message) => message !== story);
  // Puts the shortened list in as a finished load. The screen then starts with an inbox that looks
  // complete but lacks the story.
  store.dispatch({ type: discoverActions.get.done, value: earlier });
  // Rendering is left to the caller, so that a test can break the request between the setup and
  // the opening.
  return () => renderWithApp(<LinkedStory componentId="story" messageId={story?.id ?? ''} />, { store });
}

test('a link leads to a story that is newer than the inbox', async () => {
  const open = await openNewStory();
  const { closeScreen } = open();
  expect(await screen.findAllByText(/./)).not.toEqual([]);
  await waitFor(() => expect(screen.queryByTestId('discover-ghost')).not.toBeOnTheScreen());
  expect(screen.queryByText('No Story Found')).toBeNull();
  expect(closeScreen).not.toHaveBeenCalled();
});

test('an inbox that cannot be read says nothing of the story', async () => {
  const open = await openNewStory();
  // Has to come after the helper, whose own load needs the same inbox. Broken earlier, the setup
  // would never get its messages.
  const outage = sandbox().breakRequest('/fetchInbox', 'drop');
  const { closeScreen } = open();
  await act(() => outage.reached);
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  // A failed read must not pass for a missing story, which would close the screen and lead to the
  // shop.
  expect(closeScreen).not.toHaveBeenCalled();
});

test('a link to a story that is a web article leads to the article', async () => {
  const store = createTestStore();
  const uri = 'https://example.com/linen';
  // The article's link is all that this story has, so there are no blocks to draw.
  const value = [{ id: 'linen', content: { story: { html: { link: uri } } } }];
  store.dispatch({ type: discoverActions.get.done, value });
  const { navigator, closeScreen } = renderWithApp(<LinkedStory componentId="story" messageId="linen" />, {
    store,
  });
  await waitFor(() => expect(navigator.open).toHaveBeenCalledWith('/external', { uri }));
  expect(closeScreen).toHaveBeenCalled();
  expect(screen.queryByText('No Story Found')).toBeNull();
});
