/*
 * Checks that a failed removal leaves the wishlist whole. A signed-in member with a wishlist is
 * set up before the card is drawn, since the hearts come from that list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Notification } from '@/foundation/toast/Notification';
import { requireWishlistId } from '@/state/productLists/fetchProductLists';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { WishlistComponent } from './WishlistComponent';

test('a wish that cannot be taken off the list stays, and the shopper is told', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  const store = createTestStore();
  await signInMember(store);
  await requireWishlistId(store);
  renderWithApp(<WishlistComponent />, { store });
  const [heart, ...others] = await screen.findAllByRole('button', { name: 'Favorite' });
  // The request is broken only after the hearts are shown, so the list itself loads as usual. With
  // three hearts, one is pressed, two are others, and three must remain.
  sandbox().breakRequest(/DELETE .*product_lists/, { status: 500 });

  if (heart) fireEvent.press(heart);
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(screen.getAllByRole('button', { name: 'Favorite' })).toHaveLength(1 + others.length);
});
