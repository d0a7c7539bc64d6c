/** @brand tamsel */
import { screen, waitFor } from '@testing-library/react-native';
import { getTamselEngagement } from '@/state/selectors/discover';
import { requestsTo, signInAs } from '@/testing/commerce';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { RefineButton } from './RefineButton';

test('a member who comes back is never shown a guest’s feed', async () => {
  await signInAs();
  const { store } = await startWholeApp();
  await waitFor(() => expect(getTamselEngagement(store.getState()).showLoading).toBe(false));

  const audiences = requestsTo('/fetchInbox/').map(({ body }) => decodeURIComponent(body));
  expect(audiences).toEqual(Array(audiences.length).fill(expect.stringContaining('women')));
});

test('choices that could not be loaded are said to be missing, and can be asked for again', async () => {
  const outage = sandbox().breakRequest('getAppSettings', { status: 503 }, { times: Infinity });
  renderWithApp(<RefineButton />);
  await pressWhenShown('REFINE');
  await screen.findByText('Something went wrong, please try again later');

  outage.mend();
  await pressWhenShown('Try again');
  expect((await screen.findAllByRole('checkbox')).length).toBeGreaterThan(1);
});
