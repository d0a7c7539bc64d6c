/*
 * Runs the category page inside the launched app against the sandbox's data. Most tests go through
 * openPage, which records the destinations that presses lead to, while the tests about the stack
 * use the real navigator. Requests are broken or stalled at chosen moments to fix the order in
 * which answers arrive.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Animated } from 'react-native';
import type { ShopContentInstance } from '@/commerce/cms/types';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import type { Destination } from '@/foundation/destinations/destination';
import { sleep } from '@/foundation/utils/sleep';
import { cmsActions } from '@/state/cms/cmsActions';
import { requestsTo } from '@/testing/commerce';
import { pressButton } from '@/testing/interactions';
import { launchApp } from '@/testing/launchApp';
import { sandbox } from '@/testing/sandbox';

/** Shows the page, and gives what is told of each screen that it would open. */
async function openPage(path: string, content: ShopContentInstance[] = []) {
  const { app, navigator } = await launchApp();
  await act(() => navigator.open(path));
  // Editorial content goes straight into the store, so each test decides which banners there are.
  act(() => void app.store?.dispatch({ type: cmsActions.fetchShopData.done, value: content }));
  await screen.findAllByRole('heading');
  // With the page's own loading over, a 'Loading' label seen later belongs to the press.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
  // Taken before the spy replaces it, since the mock hands its work to the real method.
  const { openWhenReady } = navigator;
  const open = jest.fn<void, [...Destination]>();
  jest.spyOn(navigator, 'openWhenReady').mockImplementation((coming) =>
    openWhenReady(
      coming.then((destination) => {
        // A press that was given up resolves to undefined and is not recorded, so the calls of
        // open count only real destinations.
        if (destination) open(...destination);
        return undefined;
      }),
    ),
  );
  return open;
}

afterEach(() => jest.restoreAllMocks());

// Both presses ask for the record, but the second raises the press counter before the first is
// answered. The first then finds that its number is no longer the latest and resolves to
// undefined.
test.each([
  ['/shop/men', 'Clothing', '/shop/men-clothing'],
  ['/shop/men', 'New Arrivals', '/shop/pindex/men-new-arrivals'],
])('on %s, "%s" opens %s once, however often it is pressed', async (page, title, path) => {
  const open = await openPage(page);
  pressButton(title);
  pressButton(title);
  await waitFor(() => expect(open).toHaveBeenCalled());
  // Leaves time for a second opening to arrive, which the wait above would miss because it ends at
  // the first.
  await act(() => sleep(100));

  const categoryDetails = expect.objectContaining({ title });
  expect(open.mock.calls).toEqual([[path, expect.objectContaining({ title, levels: 3, categoryDetails })]]);
});

test('a link to a category without children leads to its listing', async () => {
  const { navigator } = await launchApp();
  await act(() => navigator.open('/shop/sale'));
  await waitFor(() => expect(navigator.location.pathname).toBe('/shop/pindex/sale'));
  // The category's own page is gone from the stack, so going back from the listing leads to the
  // shop and not to a page that would leave again.
  expect(navigator.stacks[1]?.children.map(({ pathname }) => pathname)).toEqual([
    '/shop',
    '/shop/pindex/sale',
  ]);
});

test('a category that cannot be read opens its listing, which can be asked for again', async () => {
  const open = await openPage('/shop/men');
  // Broken only after the page has opened, so it is the press's read of the child that fails.
  sandbox().breakRequest('/categories/men-clothing', { status: 500 });
  pressButton('Clothing');
  await waitFor(() =>
    expect(open).toHaveBeenCalledWith(
      '/shop/pindex/men-clothing',
      expect.objectContaining({ title: 'Clothing' }),
    ),
  );
});

test.each([
  ['New Arrivals', 'men-new-arrivals'],
  ['The Linen Shop', 'men-linen'],
])('"%s" opens with the first products of its listing', async (title, categoryId) => {
  const open = await openPage('/shop/men');
  // While the record is held back, the product search must already have been sent: the listing is
  // asked for on the strength of the child's outline.
  const record = sandbox().breakRequest(`/categories/${categoryId}`, 'stall');
  pressButton(title);
  await waitFor(() => expect(requestsTo(new RegExp(`product_search.*${categoryId}`))).toHaveLength(1));
  record.mend();
  await waitFor(() => expect(open).toHaveBeenCalled());

  const data = open.mock.calls[0]?.[1] as ListingRouteData;
  const listing = await commerceDataSource.fetchProductIndex({ categoryId });
  // The page handed over with the destination must hold the same products as a listing read
  // afresh.
  expect(await data.takeFirstPage?.()?.answer).toMatchObject({ products: listing.products });
});

test('a category that is slow to open is shown as loading', async () => {
  const open = await openPage('/shop/men');
  const delay = sandbox().breakRequest('/categories/men-clothing', 'stall');
  pressButton('Clothing');
  expect(await screen.findByLabelText('Loading')).toBeOnTheScreen();

  delay.mend();
  await waitFor(() => expect(screen.queryByLabelText('Loading')).not.toBeOnTheScreen());
  expect(open).toHaveBeenCalledTimes(1);
});

test('a page that the shopper has left and come back to does not fade when an earlier press is answered', async () => {
  const { navigator } = await launchApp();
  await act(() => navigator.open('/shop/men'));
  await screen.findByText('Clothing');
  // The answer is held back until the shopper has left and returned. Leaving raises the press
  // counter, so the late answer counts as given up.
  const slow = sandbox().breakRequest('/categories/men-clothing', 'stall');
  pressButton('Clothing');
  await act(() => navigator.open('/shop/women'));
  await act(() => navigator.pop());

  // Watched only from here, so that the animations of leaving and returning are not counted. An
  // exit would run a value to 0.
  const animate = jest.spyOn(Animated, 'timing');
  slow.mend();
  await act(() => sleep(100));
  expect(navigator.location.pathname).toBe('/shop/men');
  expect(animate).not.toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ toValue: 0 }));
});

// The first link ends in a category's id and opens that category's listing. The last segments of
// the others name no category, so the link is opened as it stands, with that segment as messageId.
test.each([
  ['/shop/women-dresses', '/shop/pindex/women-dresses', { categoryId: 'women-dresses' }],
  ['core/spring-story', 'core/spring-story', { messageId: 'spring-story' }],
  ['https://example.com/lookbook', 'https://example.com/lookbook', { messageId: 'lookbook' }],
])('the bottom link %s opens %s', async (link, path, data) => {
  // The label is in capitals, which useEditorialBlocks lowers before it compares.
  const open = await openPage('/shop/men', [{ id: 'MEN', 'Location-Label': 'BOTTOM', 'Link-1': link }]);
  pressButton('Shop now');

  await waitFor(() => expect(open).toHaveBeenCalledWith(path, expect.objectContaining(data)));
});

// A bare path brings no title along, so 'men-clothing' is turned into 'Men Clothing' by getTitle.
test('a page whose category fails to load shows the title that its path gives, and a retry brings the rest', async () => {
  sandbox().breakRequest('/categories/men-clothing', { status: 500 });
  await openPage('/shop/men-clothing');

  // In the top bar, and on the page.
  expect(screen.getAllByRole('heading', { name: 'Men Clothing' })).toHaveLength(2);
  expect(screen.queryByText('Polo Shirts')).toBeNull();

  pressButton('Try again');
  expect(await screen.findByText('Polo Shirts')).toBeOnTheScreen();
});
