/** @brand tamsel */
import { waitFor } from '@testing-library/react-native';
import { getTamselEngagement } from '@/state/selectors/discover';
import { requestsTo, signInAs } from '@/testing/commerce';
import { startWholeApp } from '@/testing/startWholeApp';

test('a member who comes back is never shown a guest’s feed', async () => {
  await signInAs();
  const { store } = await startWholeApp();
  await waitFor(() => expect(getTamselEngagement(store.getState()).showLoading).toBe(false));

  const audiences = requestsTo('/fetchInbox/').map(({ body }) => decodeURIComponent(body));
  expect(audiences).toEqual(Array(audiences.length).fill(expect.stringContaining('women')));
});
