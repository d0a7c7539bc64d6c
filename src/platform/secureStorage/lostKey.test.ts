/**
 * @os android
 */
import { setAppState } from '@/platform/appState/simulatedAppState';
import { fakeDevice } from '@/testing/device';
import type { SecureStorage } from './types';

const options = { sharedPreferencesName: 'prefs' };
const LOCKED = 'User interaction is not allowed';
const LOST = 'Could not decrypt the value for key ’token’. Caused by: ';

/** What a new run of the app finds, or why that fails. */
async function launch(): Promise<SecureStorage> {
  // With the registry emptied, the import below runs the module afresh, without the variables of
  // the run before.
  jest.resetModules();
  return (await import('./secureStorage')).secureStorage;
}

async function readAtLaunch(): Promise<string | null> {
  const { getItem } = await launch();
  // The catch is attached before the clock moves, so a failure on the way is handled and comes
  // back as its message.
  const reading = getItem('token', options).catch(({ message }: Error) => message);
  await jest.advanceTimersByTimeAsync(10_000);
  return reading;
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Each test starts with this secret, stored in a run of its own.
  await (await launch()).setItem('token', 'Maya', options);
});
afterEach(() => jest.useRealTimers());

it.each(['Invalid key blob', 'Keystore operation failed', 'Key permanently invalidated'])(
  'after two launches that tell of "%s" the phone keeps secrets again, and deletes none',
  async (reason) => {
    fakeDevice.lostKey = { service: 'prefs', message: LOST + reason };
    // The first launch still reports the failure; the second in a row gives null, as if nothing
    // were stored.
    expect(await readAtLaunch()).toContain(reason);
    expect(await readAtLaunch()).toBeNull();

    await (await launch()).setItem('token', 'Theo', options);
    fakeDevice.lostKey = undefined;
    expect(await readAtLaunch()).toBe('Theo');
    // 'Maya' stays beside the new secret, since taking up storage again removes nothing.
    expect([...fakeDevice.secureStorage.values()]).toEqual(['Maya', 'Theo']);

    // An explicit delete clears both, the unreadable one included.
    await (await launch()).deleteItem('token', options);
    expect([...fakeDevice.secureStorage.values()]).toEqual([]);
  },
);

// Each row changes one condition of the test above: the message, the app's state, or the service
// that fails.
it.each([
  ['is only locked', LOCKED, 'active', 'prefs'],
  ['fails in the background', `${LOST}Invalid key blob`, 'background', 'prefs'],
  ['takes no other key either', `${LOST}Keystore operation failed`, 'active', undefined],
] as const)('a store that %s is waited for', async (_, message, state, service) => {
  fakeDevice.lostKey = { service, message };
  setAppState(state);
  // Three launches are one more than sufficed above, and the failure is still reported rather than
  // null.
  for (let launches = 0; launches < 3; launches += 1) expect(await readAtLaunch()).toBe(message);
  fakeDevice.lostKey = undefined;
  expect(await readAtLaunch()).toBe('Maya');
});

it('a key that works in between is not lost', async () => {
  const lostKey = { service: 'prefs', message: `${LOST}Invalid key blob` };
  // Two failures in all, but with a successful read between them, so they do not add up to a lost
  // key.
  for (let times = 0; times < 2; times += 1) {
    fakeDevice.lostKey = lostKey;
    expect(await readAtLaunch()).toBe(lostKey.message);
    fakeDevice.lostKey = undefined;
    expect(await readAtLaunch()).toBe('Maya');
  }
});
