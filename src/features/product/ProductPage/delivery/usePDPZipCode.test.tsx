import { waitFor } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { requestsTo, signInAs } from '@/testing/commerce';
import { startWholeApp } from '@/testing/startWholeApp';

test('a link that starts the app opens the product for where the member lives', async () => {
  await signInAs();
  await startWholeApp({ getInitialURL: async () => `zuzir://product/${samples.polo.id}` });

  const { postal_code } = shopSamples.addresses.newYork;
  await waitFor(() => expect(requestsTo(`userZipCode=${postal_code}`)).not.toEqual([]));
});
