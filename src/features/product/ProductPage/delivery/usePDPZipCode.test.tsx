import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { logout } from '@/state/account/logout';
import { requestsTo, signInAs } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { startWholeApp } from '@/testing/startWholeApp';
import { usePDPZipCode } from './usePDPZipCode';

const { postal_code } = shopSamples.addresses.newYork;

test('a link that starts the app opens the product for where the member lives', async () => {
  await signInAs();
  await startWholeApp({ getInitialURL: async () => `zuzir://product/${samples.polo.id}` });

  await waitFor(() => expect(requestsTo(`userZipCode=${postal_code}`)).not.toEqual([]));
});

const Probe = ({ polo }: { polo: NormalizedProduct }) => (
  <Text>Deliver to {usePDPZipCode(polo, polo, '').zipCode}</Text>
);

test('a page that stays open through a sign-out does not tell the next shopper where the member lives', async () => {
  const store = createTestStore();
  await signInMember(store);
  await fetchSavedAddresses(store.dispatch);
  const polo = await commerceDataSource.fetchProduct(samples.polo.id, postal_code);
  renderWithApp(<Probe polo={polo} />, { store });
  expect(screen.getByText(`Deliver to ${postal_code}`)).toBeOnTheScreen();

  await act(() => logout(store.dispatch));
  await waitFor(() => expect(screen.getByText('Deliver to')).toBeOnTheScreen());
});
