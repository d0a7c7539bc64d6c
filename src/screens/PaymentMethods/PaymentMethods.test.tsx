import { screen, waitFor } from '@testing-library/react-native';
import { signInAs } from '@/testing/commerce';
import { startWholeApp } from '@/testing/startWholeApp';

test('a link that starts the app opens a member’s wallet with the cards in it', async () => {
  await signInAs();
  await startWholeApp({ getInitialURL: async () => 'zuzir://account/wallet' });

  await waitFor(() => expect(screen.getAllByRole('button', { name: /^Delete, / })).toHaveLength(3));
});
