/*
 * Presses the share row with a member signed in and checks which customer the invite link names.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sentTo } from '@/testing/vendors';
import { ShareThisProductCTA } from './ShareThisProductCTA';

it('shares from the row in the name of the signed-in customer', async () => {
  const store = createTestStore();
  // Signing in comes before rendering, so the row already finds the customer in the store.
  await signInMember(store);
  renderWithApp(<ShareThisProductCTA product={aProduct()} />, { store });

  // Nothing is awaited after the press, so the link must be requested synchronously.
  fireEvent.press(screen.getByRole('button', { name: 'Share this product' }));
  expect(sentTo('appsFlyer', 'generateInviteLink')[0]?.[0]).toMatchObject({
    customerID: shopSamples.member.id,
  });
});
