/*
 * Drives the wardrobe hooks through rendered components while sandbox requests are broken, stalled
 * or mended at chosen moments. Small components put the hooks on screen, so the tests press
 * buttons and read text instead of calling the hooks. The tests of overlapping presses follow one
 * order: stall a request, press, wait until it is reached, do something else, then mend it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { sleep } from '@/foundation/utils/sleep';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchDiscoverAction } from '@/state/discover/fetchDiscover';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { signInAs } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { YourDreamWardrobeCarousel } from './landing/YourDreamWardrobeCarousel';
import { MainPage } from './MainPage';
import { useSelectedItem, useWardrobeItems } from './useWardrobe';

const { polo, sale } = samples;

function Pieces() {
  const { selectedItem, selectItem } = useSelectedItem();
  return (
    <>
      {[polo, sale].map(({ id, name }) => (
        <Pressable key={id} role="button" aria-label={name} onPress={() => selectItem(id)} />
      ))}
      <Text>Page of {selectedItem?.title ?? 'none'}</Text>
    </>
  );
}
const choose = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a piece never opens another one’s page, and opens at a second press when the first one failed', async () => {
  renderWithApp(<Pieces />);
  const outage = sandbox().breakRequest(`/products/${sale.id}?`, { status: 400 });
  choose(sale.name);
  await act(() => outage.reached);
  // The first press has left the mutation in its failed state. This one must start a new request
  // for the same id.
  choose(sale.name);
  await screen.findByText(`Page of ${sale.name}`);

  const slow = sandbox().breakRequest(`/products/${polo.id}?`, 'stall');
  choose(polo.name);
  await act(() => slow.reached);
  // Pressed while the polo is still stalled. React Query runs the callbacks given to `mutate` for
  // the latest call only, so the polo's late answer selects nothing.
  choose(sale.name);
  slow.mend();
  await screen.findByText(`Page of ${sale.name}`);
});

test('stories that could not be read are asked for again, and not called none', async () => {
  sandbox().breakRequest('/fetchInbox', 'drop');
  const { store } = renderWithApp(<YourDreamWardrobeCarousel hasItems />);
  // `void` keeps the callback from returning the promise, so `act` does not wait for the read.
  act(() => void fetchDiscoverAction(store.dispatch));
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Knitwear First')).toBeOnTheScreen();
});

const Purchases = () => <MainPage {...useWardrobeItems()} {...useSelectedItem()} />;

test('another filter overtakes the press of a piece that is still on its way', async () => {
  const store = createTestStore();
  await signInMember(store);
  // The wardrobe query is disabled while the account counts as loading, so without this the list
  // would never be read.
  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  renderWithApp(<Purchases />, { store });
  await screen.findByText('14 items');
  const slow = sandbox().breakRequest(/\/products\/\d+\?/, 'stall');
  choose('The Terrace Linen Dress');
  await act(() => slow.reached);
  fireEvent.press(screen.getByRole('radio', { name: 'Men' }));
  slow.mend();
  // Something that must not happen gives nothing to wait for, so the mended answer gets 300 ms to
  // arrive. If the press still counted, the dress's page would open over the list.
  await act(() => sleep(300));
  expect(screen.getByRole('button', { name: 'The Heritage Cable Sweater' })).toBeOnTheScreen();
});

test('the wardrobe of a member whose account cannot be read is not empty, and comes with another try', async () => {
  await signInAs();
  // The pattern ends at a question mark or the end of the address, so it matches the customer's
  // own record and not paths below it. It stays broken through repeated tries until `mend`.
  const outage = sandbox().breakRequest(
    new RegExp(`GET .*/customers/${shopSamples.member.id}(\\?|$)`),
    { status: 503 },
    { times: Number.POSITIVE_INFINITY },
  );
  const { store } = renderWithApp(<Purchases />);
  expect(screen.getByText('Gathering your wardrobe...')).toBeOnTheScreen();
  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByRole('heading', { name: 'Build Your Dream Wardrobe' })).toBeOnTheScreen();

  outage.mend();
  fireEvent.press(tryAgain);
  // A try made without a customer id gives an empty list at best. The items need the id, which is
  // part of the query key, so its arrival starts a read of its own.
  expect(await screen.findByText('14 items')).toBeOnTheScreen();
});
