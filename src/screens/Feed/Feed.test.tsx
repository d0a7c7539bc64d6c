/** @brand tamsel */
import { act, screen, waitFor } from '@testing-library/react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { getTamselEngagement } from '@/state/selectors/discover';
import { requestsTo, signInAs } from '@/testing/commerce';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { FeedComponent } from './FeedComponent';
import { RefineButton } from './RefineButton';

test('a member who comes back is never shown a guest’s feed', async () => {
  await signInAs();
  const { store } = await startWholeApp();
  // The requests are read after loading has ended, so the feed's own fetch is among those checked
  // below.
  await waitFor(() => expect(getTamselEngagement(store.getState()).showLoading).toBe(false));

  const audiences = requestsTo('/fetchInbox/').map(({ body }) => decodeURIComponent(body));
  // The expected array takes its length from the actual one: the number of requests is left open,
  // but each body must contain 'women'.
  expect(audiences).toEqual(Array(audiences.length).fill(expect.stringContaining('women')));
});

test('choices that could not be loaded are said to be missing, and can be asked for again', async () => {
  // The failure repeats without limit, so that no automatic retry can succeed before the test
  // mends it.
  const outage = sandbox().breakRequest('getAppSettings', { status: 503 }, { times: Infinity });
  renderWithApp(<RefineButton />);
  await pressWhenShown('REFINE');
  await screen.findByText('Something went wrong, please try again later');

  // Mending has to come before the press, or the new request would meet the same 503.
  outage.mend();
  await pressWhenShown('Try again');
  expect((await screen.findAllByRole('checkbox')).length).toBeGreaterThan(1);
});

describe('a shopper who has gone on to another tab', () => {
  // The context value alone decides whether the feed counts as in view, so a rerender with true
  // plays the shopper's return to a tab that stayed mounted.
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <FeedComponent />
    </InViewContext>
  );
  async function launchCovered() {
    const { store } = renderWithApp(page(false));
    // The feed holds back its read while this flag is true, so the test clears it by hand.
    act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
    const getData = () => getTamselEngagement(store.getState()).data;
    // A value or an error ends the wait, which lets the successful and the failing test share this
    // helper.
    await waitFor(() => expect(getData().value ?? getData().error).toBeDefined());
  }

  test('does not wait for the feed to be drawn, and finds it on their return', async () => {
    await launchCovered();
    expect(screen.queryByRole('button', { name: 'Content card' })).toBeNull();

    screen.rerender(page(true));
    expect((await screen.findAllByRole('button', { name: 'Content card' })).length).toBeGreaterThan(1);
  });

  test('has what could not be read asked for again on their return', async () => {
    // One failure uses up the outage, so the read made on return can succeed.
    sandbox().breakRequest('fetchInbox', { status: 503 }, { times: 1 });
    await launchCovered();

    screen.rerender(page(true));
    expect((await screen.findAllByRole('button', { name: 'Content card' })).length).toBeGreaterThan(1);
  });
});
