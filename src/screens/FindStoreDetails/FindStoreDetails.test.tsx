/*
 * Exercises the store page's body against a sandbox whose requests can be made to fail.
 * `openStore` hands the store number over through `QueryContext`, so the component runs without
 * its screen, and `findStore` waits for the sample address as proof that the details were read.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { QueryContext } from '@/framework/navigator/routeContexts';
import { fakeDevice, setAppState } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { FindStoreDetailedComponent } from './FindStoreDetailedComponent';

const openStore = () =>
  renderWithApp(
    <QueryContext value={{ StoreID: '1001' }}>
      <FindStoreDetailedComponent />
    </QueryContext>,
  );
const findStore = () => screen.findByText(/710 Madison Avenue/);

test.each([
  ['a press', async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' }))],
  [
    'the connection’s return',
    async () => {
      // The manager tells its listeners about changes alone, so it has to go offline first;
      // setting it online while it is online would start nothing.
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    },
  ],
])('a store that could not be read says so, and comes with %s', async (_way, recover) => {
  const { reached } = sandbox().breakRequest('/stores/1001', { status: 500 });
  openStore();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(await screen.findByText('Something went wrong, please try again later')).toBeOnTheScreen();
  await reached;

  await act(recover);
  expect(await findStore()).toBeOnTheScreen();
});

test('the distance is told as soon as the phone may be located', async () => {
  openStore();
  await findStore();
  expect(screen.queryByText(/miles away/)).toBeNull();

  // The permission is granted before the trip to the background, because coming back to the
  // foreground is what has the position read again.
  fakeDevice.permissions.location = 'granted';
  await act(async () => {
    setAppState('background');
    setAppState('active');
  });
  expect(await screen.findByText(/miles away/)).toBeOnTheScreen();
});
