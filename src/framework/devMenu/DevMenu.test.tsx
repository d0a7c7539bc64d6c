/*
 * Drives the developer menu through a launched app, pressing rows by their text and then reading
 * the fake device's storage, cookies and alerts. It covers when the menu is offered, the stored
 * switches, token expiry, changing the environment, the storage manager and the update lanes.
 * Tests that need a certain version, setting or failure replace it for themselves, and afterEach
 * puts it back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appConfig } from '@/app/appConfig';
import { options, setEmailPassword, setToken } from '@/commerce/storage/credentials';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { device } from '@/platform/device/device';
import { cookieStore } from '@/platform/http/cookieStore';
import { NativeConstants } from '@/platform/nativeConstants/NativeConstants';
import { reloadApp } from '@/platform/reload/reloadApp';
import { vendorCalls } from '@/platform/vendors/recording';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { launchApp } from '@/testing/launchApp';
import { sandbox } from '@/testing/sandbox';
import { setExpiredToken } from './sessionTools';
import { shouldShowDevMenu } from './shouldShowDevMenu';

// Replaced for the whole file, so that a reload can be counted without taking place. It still
// returns a promise, for callers that await it.
jest.mock('@/platform/reload/reloadApp', () => ({ reloadApp: jest.fn(async () => {}) }));

/**
 * A single empty screen is enough, since the tests need only the menu on top of it.
 */
const routes = [
  {
    initialPath: 'home',
    tab: { id: 'HOME', text: 'Home' },
    children: [{ path: 'home', component: () => null }],
  },
];
const alerts = () => fakeDevice.alerts.map(({ title }) => title);

/**
 * Launches a fresh app, opens the menu and presses the rows in turn, waiting for each to appear.
 * Anything stored beforehand must be set before this call.
 */
async function choose(...rows: string[]) {
  await launchApp({ router: { ...appConfig.router, routes } });
  for (const row of ['development menu', ...rows]) await pressWhenShown(row);
}

afterEach(() => {
  // This also puts back the properties changed with replaceProperty. The reload mock is cleared
  // separately so that its calls are counted for one test at a time.
  jest.restoreAllMocks();
  jest.mocked(reloadApp).mockClear();
});

// Only the exact text 'true' switches the note on: upper case or a missing constant does not, and
// neither does 'true' when 'qm_dev' is among the hidden environments.
test.each([
  ['true', [], true],
  ['TRUE', [], false],
  [undefined, [], false],
  ['true', ['qm_dev'], false],
])('with ShowDevMenu %s and %j hidden, the note shows: %s', (constant, hiddenEnvs, expected) => {
  jest.replaceProperty(NativeConstants, 'ShowDevMenu', constant);
  jest.replaceProperty(env.app, 'hiddenEnvs', hiddenEnvs);
  expect(shouldShowDevMenu()).toBe(expected);
});

test('the switches follow and write the stored values', async () => {
  fakeDevice.storage.set('mulesoftEnabled', 'true');
  // Keep Last Page is pressed twice, on and off again, and its label changes in between, so the
  // second press has to name the new label. That is why 'false' is stored in the end.
  await choose('Keep Last Page', 'Keep Last Page [active]', 'Toggle Mulesoft - Current Status: true');
  expect(screen.getByText('Toggle Mulesoft - Current Status: false')).toBeOnTheScreen();
  expect(Object.fromEntries(fakeDevice.storage)).toMatchObject({
    devKeepPage: 'false',
    mulesoftEnabled: 'false',
  });
});

// The first call finds no token and raises the error. The next two each take three hours off, from
// 12:00 to 06:00, and the quiet one adds no alert, which leaves two alerts for three calls.
test('each expiry moves the token back three hours, and without a token it says so', async () => {
  await setExpiredToken(options);
  await setToken({ token: { auth_type: 'guest' }, expiresAt: new Date('2030-01-01T12:00:00Z') });
  await setExpiredToken(options);
  await setExpiredToken(options, { quiet: true });

  expect(alerts()).toEqual(['ERROR SET EXPIRED TOKEN', 'EXPIRED TOKEN APPLIED']);
  expect([...fakeDevice.secureStorage.values()].join()).toContain('"expiresAt":"2030-01-01T06:00:00.000Z"');
});

test.each([true, false])(
  'on iOS a switch clears every store and says nothing (signed in: %s)',
  async (isSignedIn) => {
    if (isSignedIn) await setEmailPassword('maya@example.com', 'secret');
    await cookieStore.setFromResponse(env.app.siteName, 'dwsid=1');
    await choose('Env Switcher', 'tamsel_dev', 'Switch to [tamsel_dev] env');

    // The stores are cleared asynchronously, so the reload is awaited before they are inspected.
    await waitFor(() => expect(reloadApp).toHaveBeenCalledTimes(1));
    // The chosen environment must be the one entry left, as the app has to find it after the
    // reload. The credentials of a signed-in user are gone with the rest.
    expect([...fakeDevice.secureStorage]).toEqual([['/envName', 'tamsel_dev']]);
    expect([...fakeDevice.storage, ...fakeDevice.cookies, ...alerts()]).toEqual([]);
  },
);

test('the storage manager hides a session cookie’s value, and names what it clears', async () => {
  await setEmailPassword('maya@example.com', 'secret');
  await cookieStore.setFromResponse(env.app.siteName, 'dwsid=open-sesame');
  await choose('Cookie / AsyncStorage Manager', 'Cookies - View (iOS only)');
  expect(await screen.findByText(/dwsid/)).not.toHaveTextContent(/open-sesame/);

  // Clearing twice covers both answers: the first press lists the removed names, the second finds
  // nothing.
  for (const row of ['OK', 'Sensitive Info - Clear', 'Sensitive Info - Clear']) await pressWhenShown(row);
  jest.spyOn(cookieStore, 'clearAll').mockRejectedValue(new Error('The store is locked'));
  await pressWhenShown('Cookies - Clear');
  // Gives the rejected clearing time to raise its alert before the alerts are read.
  await act(() => sleep(0));
  expect(alerts()).toEqual([
    'Cleared: email-davrinolvesk,password-davrinolvesk',
    'Nothing to be cleared.',
    'Cookie clear failed. Error: The store is locked',
  ]);
});

describe('the update lanes', () => {
  test('list the enabled releases of the installed version, the latest first', async () => {
    jest.replaceProperty(device, 'appVersion', '2.15.9');
    await choose('Codepush', 'Staging');
    const labels = await screen.findAllByText(/^v\d$/);
    // A text's children may be split into several pieces, so they are joined before the labels are
    // compared. The expected order puts v4 ahead of v2.
    expect(labels.map(({ children }) => children.join())).toEqual(['v4', 'v2']);

    for (const row of ['Staging', 'Preview']) await pressWhenShown(row);
    await screen.findByText('No release in this lane');
  });

  // The list of deployments is requested when the page opens, so no further row is pressed; the
  // releases are requested only once a lane is chosen.
  test.each([
    [/deployments$/, []],
    [/releases$/, ['Staging']],
  ])('say so when %s fails', async (request, rows) => {
    sandbox().breakRequest(request, { status: 500 });
    await choose('Codepush', ...rows);
    await screen.findByText('Something went wrong, please try again later');
  });

  test('install nothing whose download is damaged', async () => {
    jest.replaceProperty(device, 'appVersion', '2.15.9');
    const download = sandbox().breakRequest('/updates/packages', 'not-json');
    await choose('Codepush', 'Production');
    fireEvent.press(await screen.findByText('v1'));
    await pressWhenShown('Use this release');
    // Waits until the download was really requested and then a little longer. Without this, the
    // checks below would pass simply because nothing had happened yet.
    await act(() => download.reached.then(() => sleep(100)));

    expect(vendorCalls('codePush', 'installUpdate')).toEqual([]);
    expect(reloadApp).not.toHaveBeenCalled();
  });
});
