/** @os android */
import { act, screen } from '@testing-library/react-native';
import { setAppState } from '@/platform/appState/simulatedAppState';
import { Navigation } from '@/platform/navigation/Navigation';
import { launcherIcon } from '@/platform/vendors/appIcon/launcherIcon';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import * as discover from '@/state/discover/fetchDiscover';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { launchApp } from '@/testing/launchApp';
import { renderWithApp } from '@/testing/renderWithApp';
import { sentTo } from '@/testing/vendors';
import { ChangeAppIcon } from './chooser/ChangeAppIcon';
import { appStateActions, startAppStateListener } from './startAppStateListener';

/**
 * The id first and the name second, the order in which the rows below list a stored choice.
 */
const KEYS = ['activeAppIconId', 'activeAppIconName'];
/**
 * A key that is not stored adds nothing, so an empty storage reads as `[]` and not as two
 * `undefined`.
 */
const storedChoice = () => KEYS.flatMap((key) => fakeDevice.storage.get(key) ?? []);

/**
 * Waits one turn of the event loop, so that the chain of reads from storage and device is through
 * before a test looks.
 */
async function openChooser() {
  renderWithApp(<ChangeAppIcon />);
  await act(() => new Promise(setImmediate));
}

// 'x' is no number, so the device is asked, just as with nothing stored. 'gavrel' is not among the
// icons offered, so nothing is written. '3' gets its missing name added. '7' lies past the end of
// the set and 'espary' is retired, so both are swapped for the default, and the shopper is told.
test.each([
  { stored: [], onDevice: 'ondrel', after: ['1', 'ondrel'], swaps: false },
  { stored: [], onDevice: 'gavrel', after: [], swaps: false },
  { stored: ['x'], onDevice: 'saskin', after: ['0', 'saskin'], swaps: false },
  { stored: ['3'], after: ['3', 'vellit'], swaps: false },
  { stored: ['6', 'rendalo'], after: ['6', 'rendalo'], swaps: false },
  { stored: ['7'], after: ['1', 'ondrel'], swaps: true },
  { stored: ['2', 'espary'], after: ['1', 'ondrel'], swaps: true },
])('the stored choice $stored becomes $after', async ({ stored, onDevice, after, swaps }) => {
  // Writes just the entries a row has; '3' and '7' are thus stored without a name.
  for (const [index, key] of KEYS.entries()) if (stored[index]) fakeDevice.storage.set(key, stored[index]);
  stageVendorAnswer('appIcon', 'getIcon', onDevice);
  await openChooser();

  expect(storedChoice()).toEqual(after);
  expect(sentTo('appIcon', 'setIcon')).toEqual(swaps ? [['ondrel']] : []);
  expect(screen.queryAllByText(/You have changed the icon/)).toHaveLength(swaps ? 1 : 0);
});

test('an icon that the device refuses is reported and not stored', async () => {
  stageVendorAnswer('appIcon', 'setIcon', new Error('refused'));
  await openChooser();
  await pressWhenShown('App icon, White');
  await pressWhenShown('Save preferences');

  expect(screen.getByText(/^Something went wrong/)).toBeOnTheScreen();
  // The choice is written after the device has agreed, so a refusal leaves the storage empty.
  expect(storedChoice()).toEqual([]);
});

test('the refusal of one icon is not said of the next, which was chosen meanwhile', async () => {
  // Replaced at once by the real `reject`, as a promise runs its executor immediately.
  let refuse = (_reason: Error) => {};
  const answer = new Promise<void>((_resolve, reject) => {
    refuse = reject;
  });
  // Holds back the answer to the first change alone. The refusal arrives after 'Lumaro' has been
  // chosen and must not be shown against it.
  jest.spyOn(launcherIcon, 'setIcon').mockReturnValueOnce(answer);
  await openChooser();
  await pressWhenShown('App icon, White');
  await pressWhenShown('Save preferences');
  await pressWhenShown('App icon, Lumaro');
  await act(async () => refuse(new Error('refused')));

  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
});

test('the tabs are put up anew once, on the first return from the background after a change', async () => {
  const routes = [
    { initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component: () => null }] },
  ];
  const { app } = await launchApp({ router: { routes } });
  jest.spyOn(discover, 'fetchDiscoverAction').mockImplementation();
  // Spied on after the launch, so the root that the launch itself sets is not counted.
  const setRoot = jest.spyOn(Navigation, 'setRoot').mockResolvedValue();
  // Gives the running total of `setRoot` calls, not those of this one return.
  const returnFrom = (status: 'inactive' | 'background') => {
    setAppState(status);
    setAppState('active');
    return setRoot.mock.calls.length;
  };
  startAppStateListener(app);
  appStateActions.changeIcon = true;

  // The returns run from left to right. 'inactive' leaves the flag standing, the first
  // 'background' uses it up, and the second finds nothing to do, so the total stays at 1.
  expect([returnFrom('inactive'), returnFrom('background'), returnFrom('background')]).toEqual([0, 1, 1]);
});
