/*
 * Starts the whole app from a wallet link and checks that a member's saved cards are listed.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';

test('a link that starts the app opens a member’s wallet with the cards in it', async () => {
  const [card] = sandbox().shop.members.get(shopSamples.member.id)?.cards ?? [];
  // Takes the expiry date from one card: three delete buttons but two expiry lines then show that
  // a card without a date is still listed.
  Object.assign(card ?? {}, { expiryMonth: undefined, expiryYear: undefined });
  await signInAs();
  await startWholeApp({ getInitialURL: async () => 'zuzir://account/wallet' });

  await waitFor(() => expect(screen.getAllByRole('button', { name: /^Delete, / })).toHaveLength(3));
  expect(screen.getAllByText(/^EXP: /)).toHaveLength(2);
});
