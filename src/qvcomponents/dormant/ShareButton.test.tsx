/*
 * Presses the share button and checks what reaches the share sheet or, when the sheet fails, which
 * alert appears. The first test goes through to the fake device; the failure cases replace `share`
 * and the clipboard result, so each path can be forced.
 */
import { render } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import * as shareSheet from '@/platform/share/share';
import { ShareButton } from '@/qvcomponents/dormant';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));
// Puts the real `share` back after a case has made it reject.
afterEach(() => jest.restoreAllMocks());

const url = 'https://example.com/shirt';
const UNSUPPORTED = 'Share is not supported in this browser';

it('hands its content to the share sheet', async () => {
  render(<ShareButton content={{ url }} options={{ subject: 'A shirt' }} />);
  await pressWhenShown('Click To Share');
  expect([fakeDevice.shared, fakeDevice.alerts]).toEqual([[{ url, subject: 'A shirt' }], []]);
});

// The exact unsupported message leads to the clipboard, or to an alert when there is no URL.
// Another failure, 'Busy', must raise no alert.
it.each([
  [UNSUPPORTED, { url }, true, [`URL copied to clipboard: ${url}`]],
  [UNSUPPORTED, { url }, false, ['Unable to copy the URL to the clipboard']],
  [UNSUPPORTED, { message: 'Look' }, true, ['Message sharing is not supported by your browser.']],
  ['Busy', { url }, true, []],
])(
  'when the sheet fails with "%s" for %j (copying works: %s) alerts %j',
  async (failure, content, copies, alerts) => {
    jest.spyOn(shareSheet, 'share').mockRejectedValue(new Error(failure));
    jest.mocked(setStringAsync).mockResolvedValue(copies);
    render(<ShareButton content={content} />);
    await pressWhenShown('Click To Share');
    expect(fakeDevice.alerts.map(({ title }) => title)).toEqual(alerts);
  },
);
