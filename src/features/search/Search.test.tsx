/*
 * Renders the whole search modal against the sandbox shop and checks what opens, and whether the
 * modal settles, once a recent product is pressed. The shared helper remembers the product,
 * renders the search and presses its row. The press is what sends the product request, so a test
 * that needs it to fail or stall breaks it before calling the helper. The last test stands apart
 * and renders only the search button.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Notification } from '@/foundation/toast/Notification';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { addToHistory } from '@/qvcomponents/Search/searchHistory';
import { samples } from '@/sandbox/catalogue/samples';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { Search } from './Search';
import { SearchButton } from './SearchButton';

const { id, name } = samples.polo;

async function chooseRecentProduct(productId: string = id) {
  // Written before rendering, so that the search finds the entry when it reads its history.
  await addToHistory({ title: name, productId });
  const resolve = jest.fn();
  const view = renderWithApp(<Search.component componentId="search" resolve={resolve} reject={jest.fn()} />);
  // A trending term; once it shows, the idle view with the recent searches is up and can be
  // pressed.
  await screen.findByText('Cashmere');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: `Search ${name}` })));
  return { ...view, resolve };
}

afterEach(() => jest.restoreAllMocks());

test('a chosen product opens as found by search, and then the search settles', async () => {
  const { navigator, resolve } = await chooseRecentProduct();

  await waitFor(() => expect(resolve).toHaveBeenCalled());
  expect(navigator.open).toHaveBeenCalledWith(`/shop/product/${id}`, {
    title: name,
    fromSearch: true,
    productQuery: {},
    productFindingMethod: 'search/suggestion',
  });
});

test('a product that fails to load opens nothing and says so, and the search stays', async () => {
  const showToast = jest.spyOn(Notification, 'showToast');
  sandbox().breakRequest(`/products/${id}`, { status: 500 });
  const { navigator, resolve } = await chooseRecentProduct();

  await waitFor(() =>
    expect(showToast).toHaveBeenCalledWith(expect.stringMatching(/^Something went wrong/), expect.anything()),
  );
  expect(navigator.open).not.toHaveBeenCalled();
  expect(resolve).not.toHaveBeenCalled();
});

test('a recent search for a product that has been withdrawn looks for its name', async () => {
  // The shop has no product with this id. The modal takes that as a missing product and not as a
  // failure, so it searches for the remembered title instead.
  const { navigator, resolve } = await chooseRecentProduct('withdrawn');

  await waitFor(() => expect(resolve).toHaveBeenCalled());
  // Comparing the whole list of calls also proves that no product page was opened besides the
  // listing.
  expect(navigator.open.mock.calls).toEqual([
    [
      `/shop/pindex?keyword=${encodeURIComponent(name)}`,
      expect.objectContaining({ title: name, fromSearch: true }),
    ],
  ]);
});

test('a press says that it waits for its product, which does not open once the search was closed', async () => {
  const stall = sandbox().breakRequest(`/products/${id}`, 'stall');
  const { navigator, unmount } = await chooseRecentProduct();
  // Without this wait the search could be closed before its request was sent, and the test would
  // prove nothing about a late answer.
  await stall.reached;
  expect(await screen.findByLabelText('Loading')).toBeOnTheScreen();
  unmount();
  stall.mend();
  // Real time for the released answer to arrive and be handled, since the absence of a call proves
  // something only after that.
  await sleep(300);

  expect(navigator.open).not.toHaveBeenCalled();
});

test('a burst of presses on the icon opens one search', async () => {
  // A promise that never settles keeps the first search open during the whole burst.
  const showModal = jest
    .spyOn(Navigation, 'showModal')
    .mockImplementation(() => new Promise(() => undefined));
  renderWithApp(<SearchButton />);

  await act(async () => {
    for (let presses = 0; presses < 5; presses++)
      fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  });

  expect(showModal).toHaveBeenCalledTimes(1);
});
