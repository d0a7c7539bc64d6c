/*
 * Renders the style quiz carousel in the app's test setup and follows the divisions it shows as
 * shoppers sign in and out. The sandbox answers the requests and can hold one back, which lets a
 * test decide the order in which two fetches end. The store is either made by the render or signed
 * in beforehand, depending on whether the change of shopper is itself under test.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logout } from '@/state/account/logout';
import * as commerceCloud from '@/state/requireCommerceCloud';
import { getRecommendedProductsSelector } from '@/state/selectors/product';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { StyleQuizProductsCarousel } from './StyleQuizProductsCarousel';

/**
 * The anchors keep out longer texts that merely contain a division's name. `queryAll` gives an
 * empty list where `getAll` would throw, so that no divisions can be expected too.
 */
const shownDivisions = () =>
  screen.queryAllByText(/^(Women|Men|Children|Home)$/).map(({ children }) => children[0]);
/**
 * `toEqual` compares the order as well as the names.
 */
const expectDivisions = (...divisions: string[]) =>
  waitFor(() => expect(shownDivisions()).toEqual(divisions));

test('a guest sees every division and the invitation to the quiz', async () => {
  renderWithApp(<StyleQuizProductsCarousel />);
  await expectDivisions('Women', 'Men', 'Children', 'Home');
  expect(screen.getByRole('link', { name: 'My Style' })).toBeOnTheScreen();
});

test('a screen reader hears which product a card shows, and its button adds', async () => {
  renderWithApp(<StyleQuizProductsCarousel />);
  await expectDivisions('Women', 'Men', 'Children', 'Home');
  const productsOf = (name: string) =>
    screen.getAllByRole('button', { name }).map(({ props }) => props.accessibilityHint);
  const cards = productsOf('Carousel product card');
  // Comes before the comparison, since hints missing on both kinds of button would otherwise match
  // each other.
  expect(cards).not.toContain(undefined);
  // Each product that can be added must be among the cards; the reverse is not asked.
  expect(cards).toEqual(expect.arrayContaining(productsOf('Add to bag')));
});

test('a guest’s slow fetch does not replace the member’s', async () => {
  // Holds a request for "kids", a division that the member's result does not show.
  const stalled = sandbox().breakRequest(
    ({ path, body }) => path.includes('/einstein/') && body.includes('kids'),
    'stall',
  );
  const { store } = renderWithApp(<StyleQuizProductsCarousel />);
  // The guest's request has to be under way before the sign-in, or the two fetches would not
  // overlap.
  await act(() => stalled.reached);
  await act(() => signInMember(store));
  await expectDivisions('Women', 'Men', 'Home');
  const stored = () => getRecommendedProductsSelector('STYLE_QUIZ')(store.getState());
  const members = stored();

  // Counts just the requests that have a status.
  const productLoads = () =>
    sandbox().requests.filter(({ path, status }) => path.includes('/products/') && status).length;
  const earlier = productLoads();
  stalled.mend();
  // One more product load shows that the released fetch has gone on, so the comparison below does
  // not run too early.
  await waitFor(() => expect(productLoads()).toBe(earlier + 1));
  await act(() => signInMember(store));
  // `toBe` asks for the very same object: neither the late fetch nor the second sign-in may have
  // put another in its place, even an equal one.
  expect(stored()).toBe(members);
});

test.each([
  ['with answers', shopSamples.member, ['Women', 'Men', 'Home']],
  ['without answers', shopSamples.employee, []],
])('after a member %s has signed out, the next shopper sees every division', async (_, member, divisions) => {
  // Signed in before the render, so the carousel starts out with the member and not with a guest's
  // products.
  const store = createTestStore();
  await signInMember(store, member);
  renderWithApp(<StyleQuizProductsCarousel />, { store });
  await expectDivisions(...divisions);

  await act(() => logout(store.dispatch));
  await expectDivisions('Women', 'Men', 'Children', 'Home');
});

test('a rejected fetch ends the wait with an error, and can be tried again', async () => {
  const store = createTestStore();
  await signInMember(store);
  // Throws on the first call alone, so the retry reaches the real function.
  jest.spyOn(commerceCloud, 'requireCommerceCloud').mockImplementationOnce(() => {
    throw new Error('No such backend');
  });
  renderWithApp(<StyleQuizProductsCarousel />, { store });

  await screen.findByText('Something went wrong. Please try again.');
  await pressWhenShown('Try Again');
  await expectDivisions('Women', 'Men', 'Home');
  // The button reads this and not the refresh text, so the row is back to offering the quiz.
  expect(screen.getByRole('button', { name: 'Update Now' })).toBeOnTheScreen();
});
