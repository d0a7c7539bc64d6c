/*
 * Runs the whole app against the sandbox shop to check which zip code the product page uses for a
 * signed-in member. The cases follow the saved address through a start by link, an address request
 * that fails at first, and a sign-out. The page's own text or the recorded requests serve as
 * proof.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logout } from '@/state/account/logout';
import { requestsTo, signInAs } from '@/testing/commerce';
import { leaveAndReturn } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';

const { postal_code } = shopSamples.addresses.newYork;

test('a link that starts the app opens the product for where the member lives', async () => {
  await signInAs();
  await startWholeApp({ getInitialURL: async () => `zuzir://product/${samples.polo.id}` });

  await waitFor(() => expect(requestsTo(`userZipCode=${postal_code}`)).not.toEqual([]));
});

test('a product that opened without the member’s addresses follows them once they can be read', async () => {
  await signInAs();
  // Fails without limit, so no retry can bring in the addresses before the test mends the request.
  const outage = sandbox().breakRequest('/addresses', { status: 503 }, { times: Infinity });
  await startWholeApp({ getInitialURL: async () => `zuzir://product/${samples.polo.id}` });
  await screen.findByText(/to zip code \(Select Zip Code\)/);
  await outage.reached;

  outage.mend();
  // Coming back to the app is what makes the page ask again; mending alone sends no request.
  act(leaveAndReturn);
  await screen.findByText(new RegExp(`to zip code ${postal_code}`));
});

test('a page that stays open through a sign-out does not tell the next shopper where the member lives', async () => {
  await signInAs();
  const { navigator, store } = await startWholeApp();
  await act(() => navigator.open(`/product/${samples.polo.id}`));
  await screen.findByText(new RegExp(`to zip code ${postal_code}`));

  await act(() => logout(store.dispatch));
  await screen.findByText(/to zip code \(Select Zip Code\)/);
});
