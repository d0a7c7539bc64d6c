/*
 * Checks when the recommendations carousel sends a request and when it shows itself. Most tests
 * render it for a bag or a product page, change its props, and then compare the requests recorded
 * by the sandbox with the expected list, one entry per request. The last test hands the products
 * in and covers the tiles and their presses.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '@/foundation/utils/sleep';
import { samples } from '@/sandbox/catalogue/samples';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { YmalCarousel } from './YmalCarousel';

const TITLE = 'You May Also Like';
const RECOMMENDER = '/personalization/recs/';
/**
 * Three different products, so that each request can be told by the ids it holds.
 */
const [A, B, C] = [samples.polo.id, samples.sale.id, samples.twoSizes.id];

const bag = (...ids: string[]) => <YmalCarousel recommenderKey="CART" productIds={ids} />;
const shown = () => screen.findByText(TITLE);
/**
 * Gives 200 ms of real time to requests that might still follow, for the cases where nothing is
 * expected to appear that could be waited for.
 */
const settle = () => act(() => sleep(200));
/**
 * Turns each recorded request into the ids found in its body. The ids come out in the order A, B,
 * C whatever their order in the body, so a bag of B and A reads as [A, B].
 */
const askedFor = () =>
  sandbox()
    .requests.filter(({ path }) => path.includes(RECOMMENDER))
    .map(({ body }) => [A, B, C].filter((id) => body.includes(id)));

afterEach(() => jest.useRealTimers());

// Swapping A and B asks nothing new; adding C does. Three renders therefore make two requests.
it('asks again for the bag only when it holds other products', async () => {
  renderWithApp(bag(A, B));
  await shown();
  screen.rerender(bag(B, A));
  await shown();
  screen.rerender(bag(B, A, C));
  await shown();
  expect(askedFor()).toEqual([
    [A, B],
    [A, B, C],
  ]);
});

it('catches up with a bag that changed during the request', async () => {
  renderWithApp(bag(A));
  // Follows without waiting, so the bag changes while the first request is still under way.
  screen.rerender(bag(A, B));
  await waitFor(() => expect(askedFor()).toEqual([[A], [A, B]]));
  await shown();
});

it('asks once for each product page', async () => {
  // No product is known yet, and this render must not send a request: it would show up below as an
  // empty entry.
  renderWithApp(<YmalCarousel recommenderKey="PDP" disableUpdatingProducts />);
  // The key mounts a new carousel for each page, as opening a page would. The second visit to A is
  // served without a third request.
  for (const id of [A, B, A]) {
    screen.rerender(<YmalCarousel key={id} recommenderKey="PDP" productIds={[id]} />);
    await shown();
  }
  expect(askedFor()).toEqual([[A], [B]]);
});

// The number is the total of requests after the bag has changed: a failure is asked about again,
// hence 2, while an empty answer is not, hence 1.
it.each([
  ['a failure', { status: 500, body: {} }, 2],
  ['an empty answer', { status: 200, body: { recs: [] } }, 1],
])('stays hidden after %s', async (_, answer, requestsAfterChange) => {
  // More broken answers than the test needs, so that no request in it can succeed.
  sandbox().breakRequest(RECOMMENDER, answer, { times: 5 });
  renderWithApp(bag(A));
  await waitFor(() => expect(askedFor()).toHaveLength(1));
  await settle();
  screen.rerender(bag(A, B));
  await settle();
  await waitFor(() => expect(askedFor()).toHaveLength(requestsAfterChange));
  expect(screen.queryByText(TITLE)).not.toBeOnTheScreen();
});

it('asks once more when the connection is back, and when the page is opened again', async () => {
  // Breaks the first request and the one after reconnecting. The third, from the carousel that is
  // mounted again, gets a proper answer.
  sandbox().breakRequest(RECOMMENDER, { status: 500, body: {} }, { times: 2 });
  renderWithApp(bag(A));
  await waitFor(() => expect(askedFor()).toHaveLength(1));
  await settle();
  // Going offline and back online is what the query library takes as a reconnection.
  act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  await waitFor(() => expect(askedFor()).toHaveLength(2));
  await settle();
  expect(screen.queryByText(TITLE)).not.toBeOnTheScreen();

  // The new key discards the mounted carousel and starts another, as when the page is opened
  // again.
  screen.rerender(<YmalCarousel key="again" recommenderKey="CART" productIds={[A]} />);
  await shown();
  expect(askedFor()).toEqual([[A], [A], [A]]);
});

it('shows products that are handed in, and opens one once for a burst of presses', () => {
  jest.useFakeTimers();
  const values = ['Navy', 'Red'].map((value) => ({ name: value, value }));
  // Set up for all three notes: no price, two colours and a monogram option.
  const product = aProduct({
    price: undefined,
    c_CategoryCode: 'MEN',
    c_monogramEnabled: true,
    options: [{ id: 'colorname', name: 'Color', values }],
  });
  const { navigator } = renderWithApp(
    <YmalCarousel
      recommenderKey="PDP"
      externalProducts={[product]}
      disableUpdatingProducts
      xSellType="YMAL"
    />,
  );
  for (const text of ['Currently unavailable', 'Available in 2 colors', 'Monogrammable']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }

  // Both presses fall at the same moment of the fake clock, and so within one burst.
  fireEvent.press(screen.getByLabelText('You may also like product image'));
  fireEvent.press(screen.getByLabelText('You may also like product image'));
  act(() => jest.advanceTimersByTime(500));
  // Comparing the whole list of calls proves that there was just one, and not only that the
  // expected one was among them.
  expect(navigator.open.mock.calls).toEqual([
    ['/product/P1', { title: 'Knit Shirt', category: 'MEN', xSellType: 'YMAL' }],
  ]);
});
