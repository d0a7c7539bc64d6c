/*
 * Tests the feed through outages, pulls to refresh and changes of tab. Apart from the first test,
 * which starts the whole app, they render the component alone, dispatch the reading of the stories
 * themselves and steer visibility through `InViewContext`. The sandbox decides which requests fail
 * or hang, and for how long.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Notification } from '@/foundation/toast/Notification';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { getDiscoverTabs } from '@/state/selectors/discover';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { ForYouComponent } from './ForYouComponent';

test('with the editorial service down the shopper is greeted all the same, over the notice', async () => {
  // With `times: Infinity` the outage lasts until `mend`, so no automatic retry can end it before
  // the notice has been checked.
  const outage = sandbox().breakRequest(/fetchInbox|pages/, { status: 503 }, { times: Infinity });
  await startWholeApp();
  await screen.findByText('Something went wrong, please try again later');
  expect(screen.getByText('Sign in for a personalized experience.')).toBeOnTheScreen();

  outage.mend();
  await pressWhenShown('Try again');
  await screen.findByText('Town and Country');
});

/**
 * Rendering this again with another value keeps the same component mounted, which makes it a
 * return to the tab and not a first visit.
 */
const page = (isInView: boolean) => (
  <InViewContext value={isInView}>
    <ForYouComponent />
  </InViewContext>
);

test('a shopper who has gone on to another tab does not wait for the feed to be drawn, and finds it on their return', async () => {
  const { store } = renderWithApp(page(false));
  // `void` keeps the promise from `act`, which therefore doesn't wait for the stories; the
  // `waitFor` below does.
  act(() => void fetchStories(store.dispatch));
  await waitFor(() => expect(getDiscoverTabs(store.getState()).value).toBeDefined());
  expect(screen.queryByText('Town and Country')).toBeNull();

  screen.rerender(page(true));
  await screen.findByText('Town and Country');
});

test('a pull turns its spinner until the stories have been read again', async () => {
  const { store } = renderWithApp(page(true));
  act(() => void fetchStories(store.dispatch));
  await screen.findByText('Town and Country');
  // A function, since `refreshing` has to be read from the props of the latest render; an object
  // kept from before the pull would go stale.
  const pull = () => screen.getByTestId('engagement-list').props.refreshControl.props;
  // The stall is set up after the first load, so it is the pull's own request that hangs.
  // `reached` then tells that the request is under way, the moment at which the spinner must be
  // turning.
  const inbox = sandbox().breakRequest('/fetchInbox', 'stall');
  act(() => void pull().onRefresh());
  await act(() => inbox.reached);
  expect(pull().refreshing).toBe(true);

  inbox.mend();
  await waitFor(() => expect(pull().refreshing).toBe(false));
});

test('a pull that was in vain says so, as the feed stays', async () => {
  // The spy replaces the toast and records its calls. The whole list is compared below, so a
  // second toast for the same pull would fail the test too.
  const toast = jest.spyOn(Notification, 'showToast').mockReturnValue(undefined);
  const { store } = renderWithApp(page(true));
  act(() => void fetchStories(store.dispatch));
  await screen.findByText('Town and Country');
  const pull = () => screen.getByTestId('engagement-list').props.refreshControl.props;
  sandbox().breakRequest('/fetchInbox', { status: 503 }, { times: Infinity });
  act(() => void pull().onRefresh());

  await waitFor(() =>
    expect(toast.mock.calls).toEqual([[expect.stringMatching('^Something'), { type: 'error' }]]),
  );
  expect(screen.getByText('Town and Country')).toBeOnTheScreen();
});

test('what failed while the shopper was on another tab is asked for again on their return', async () => {
  const outage = sandbox().breakRequest(/pages/, { status: 503 }, { times: Infinity });
  const { store } = renderWithApp(page(false));
  act(() => void fetchStories(store.dispatch));
  // The tabs can be read while the pages fail, so their arrival shows that loading got as far as
  // it could before the outage is mended.
  await waitFor(() => expect(getDiscoverTabs(store.getState()).value).toBeDefined());

  outage.mend();
  screen.rerender(page(true));
  await screen.findByText('Town and Country');
});
