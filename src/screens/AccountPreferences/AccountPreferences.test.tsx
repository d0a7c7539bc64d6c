/*
 * Tests the preferences screen against a fake device: stored choices, system permissions and
 * biometrics. The helpers open the screen, press a switch by its label and list the labels that
 * are on, so each test compares what the user would see with what the device holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { FaceIdDeniedMessage } from '@/platform/biometrics/FaceIdDeniedMessage';
import { logout } from '@/state/account/logout';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice, setAppState } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits } from '@/testing/vendors';
import { AccountPreferences } from './AccountPreferences';

const { Preferences, UseBiometrics } = AsyncStorageKeys;

/**
 * Returns labels instead of elements, so an assertion also shows that no other switch is on.
 */
const switchedOn = () =>
  screen.queryAllByRole('switch', { checked: true }).map(({ props }) => props.accessibilityLabel);
const flip = (name: string) => act(async () => fireEvent.press(screen.getByRole('switch', { name })));

async function open() {
  renderWithApp(<AccountPreferences componentId="preferences" />);
  // Lets the reads started on mount settle before a test looks at the switches.
  await act(async () => undefined);
}

test('only the e-mail switch comes from what is stored, and it goes with the member', async () => {
  fakeDevice.biometry = undefined;
  // All three are stored as true, yet only e-mail may show as on; the other two must follow the
  // system's permissions.
  fakeDevice.storage.set(Preferences, '{"geo":true,"email":true,"notifications":true}');
  await open();
  expect(screen.getAllByRole('switch')).toHaveLength(3);
  expect(switchedOn()).toEqual(['Email Updates']);

  await flip('Email Updates');
  expect(switchedOn()).toEqual([]);
  await flip('Email Updates');
  expect(switchedOn()).toEqual(['Email Updates']);

  // Mounting afresh makes the screen read storage again, so the last check covers what sign-out
  // left there and not leftover component state.
  screen.unmount();
  await logout(createTestStore().dispatch);
  await open();
  expect(switchedOn()).toEqual([]);
});

test.each([
  ['sent there by it', 2],
  ['there by themselves', 0],
])('a permission’s switch shows what a member who was %s chose in the system settings', async (_, visits) => {
  // Unparsable on purpose: the screen must still open and show the permission.
  fakeDevice.storage.set(Preferences, '{damaged');
  fakeDevice.permissions.notifications = 'granted';
  await open();

  for (const [status, expected] of [
    ['granted', ['Push Notifications']],
    ['blocked', []],
  ] as const) {
    // The case with 2 visits presses the switch in both passes, opening the system settings each
    // time; the case with 0 never presses it. Both must end with the same switches, since the
    // permission alone decides.
    if (visits > 0) await flip('Push Notifications');
    fakeDevice.permissions.notifications = status;
    await act(async () => {
      // Returning to the foreground is what makes the screen look at the permission again;
      // changing the fake value alone tells it nothing.
      setAppState('background');
      setAppState('active');
    });
    expect(switchedOn()).toEqual(expected);
  }
  expect(fakeDevice.settingsOpened).toBe(visits);
});

test('biometrics go on only past the prompt, and off with a report', async () => {
  await open();
  // A refused prompt must leave the switch off and storage untouched.
  fakeDevice.biometricAnswer = false;
  await flip('Face ID');
  expect([switchedOn(), fakeDevice.storage.get(UseBiometrics)]).toEqual([[], undefined]);

  fakeDevice.biometricAnswer = true;
  await act(async () => {
    // Both presses fall within one act, as with a quick double tap. Only one may raise a prompt:
    // with the refusal before, that makes the 2 prompts counted below.
    for (const _press of [1, 2]) fireEvent.press(screen.getByRole('switch', { name: 'Face ID' }));
  });
  expect([switchedOn(), fakeDevice.storage.get(UseBiometrics)]).toEqual([['Face ID'], 'FaceID']);
  expect(fakeDevice.biometricPrompts).toHaveLength(2);

  await flip('Face ID');
  expect([switchedOn(), fakeDevice.storage.get(UseBiometrics)]).toEqual([[], '']);
  // Waits because the analytics hit may arrive after the switch has changed.
  await waitFor(() => expect(adobeHits()).toMatchObject([{ data: { actionName: 'biometricOff' } }]));
});

test('a failed prompt shows the error, and a denied Face ID points to the settings instead', async () => {
  await open();
  fakeDevice.biometricAnswer = new Error('The sensor is dirty');
  await flip('Face ID');
  expect(screen.getByRole('alert')).toHaveTextContent(/Something went wrong/);

  fakeDevice.biometricAnswer = new Error(FaceIdDeniedMessage);
  // The first denial clears the earlier error and raises no alert; the next press raises the one
  // that points to the settings.
  await flip('Face ID');
  expect([screen.queryByRole('alert'), fakeDevice.alerts]).toEqual([null, []]);
  await flip('Face ID');
  expect(fakeDevice.alerts).toMatchObject([{ message: expect.stringContaining('Please enable Face ID') }]);
});
