/*
 * Runs toasts through the real overlay host on a fake clock, covering how long they last, how they
 * close, and what they do to the status bar. The last group enters through `logError`, which shows
 * a toast for network failures and must not do so repeatedly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { logError } from '@/foundation/errors/logError';
import { Navigation } from '@/platform/navigation/Navigation';
import { Overlays } from '@/platform/navigation/views/Overlays';
import { setAppState } from '@/testing/device';
import { passTime } from '@/testing/interactions';
import { Notification } from './Notification';
import { presentOfflineToast } from './presentOfflineToast';
import { registerToast } from './registerToast';
import { ToastId, type ToastOptions } from './types';

/**
 * The async `act` lets the promise behind `showToast` settle, so the toast is on screen when this
 * resolves.
 */
const show = (message: string, options?: ToastOptions) =>
  act(async () => Notification.showToast(message, options));

// The fake clock has to be in place before a toast starts its timer.
beforeEach(() => {
  jest.useFakeTimers();
  registerToast();
  render(<Overlays />);
});

afterEach(async () => {
  // Toasts are dismissed while the fake clock is still in use, so that none is left over for the
  // next test.
  await act(() => Navigation.dismissAllOverlays());
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('gives each toast its own three seconds', async () => {
  await show('First');
  await passTime(1000);
  await show('Second', { type: 'success' });
  // 2999 ms after the first toast and 1999 ms after the second, both are still up. One more
  // millisecond ends the first alone, and the second ends at 4000.
  await passTime(1999);
  expect(screen.getAllByRole('status')).toHaveLength(2);

  await passTime(1);
  expect(screen.getByRole('status')).toHaveTextContent('Second');

  await passTime(1000);
  expect(screen.queryByRole('status')).toBeNull();
});

it('is there still for a shopper who has been in another app meanwhile', async () => {
  setAppState('background');
  await show('Not added');
  await passTime(60_000);
  setAppState('active');
  // The minute in the background does not count: the three seconds start in full when the app is
  // active again.
  await passTime(2999);
  expect(screen.getByRole('status')).toHaveTextContent('Not added');

  await passTime(1);
  expect(screen.queryByRole('status')).toBeNull();
});

it('closes a lasting toast alone, when it has been read or is no longer true', async () => {
  await show('Logged out', { id: ToastId.SignedOut, duration: null });
  await show('Offline', { id: ToastId.Offline, duration: null, dismissable: true });
  await passTime(60_000);
  expect(screen.getAllByRole('status')).toHaveLength(2);

  // The OK button belongs to the offline toast, the only dismissable one, so the other has to
  // stay.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'OK' })));
  expect(screen.getByRole('status')).toHaveTextContent('Logged out');
  await act(async () => Notification.close(ToastId.SignedOut));
  expect(screen.queryByRole('status')).toBeNull();
});

it('lightens the iOS status bar while a toast shows', async () => {
  const mergeOptions = jest.spyOn(Navigation, 'mergeOptions');
  await show('Saved', { duration: 500 });
  await passTime(500);
  // The bar turns light when the toast appears and dark when it goes, with no other style change
  // between.
  expect(mergeOptions.mock.calls.map(([, options]) => options.statusBar?.style)).toEqual(['light', 'dark']);
});

it('never dismisses the screen that holds an inline banner', async () => {
  const dismissOverlay = jest.spyOn(Navigation, 'dismissOverlay');
  render(
    <Notification componentId="cart" duration={100}>
      Removed
    </Notification>,
  );
  // Far beyond the banner's 100 ms. Its id is that of the screen around it, so dismissing by that
  // id would take the wrong thing away.
  await passTime(5000);
  expect(dismissOverlay).not.toHaveBeenCalled();
});

describe('logError', () => {
  // The match ignores case and also accepts a plain object that carries a message.
  it.each([new Error('Network request failed'), { message: 'NETWORK TIMEOUT' }])(
    'tells the shopper of %p',
    async (error) => {
      await act(async () => logError(error));
      expect(screen.getByRole('alert')).toHaveTextContent('Network error. Please check your connection.');
    },
  );

  // A bare string has no message to read, and a message that is not a string must not throw.
  it.each([new Error('Request failed with status code 500'), 'network', null, {}, { message: 5 }])(
    'keeps quiet about %p',
    async (error) => {
      await act(async () => logError(error));
      expect(screen.queryByRole('alert')).toBeNull();
    },
  );

  it('tells of an outage once, and a lasting notice outlives the first failure', async () => {
    await act(async () => {
      for (let failure = 0; failure < 7; failure++) logError(new Error('Network Error'));
    });
    expect(screen.getAllByRole('alert')).toHaveLength(1);

    // The lasting notice arrives while the timed one is up. A minute later the first one's time is
    // long over, and one alert must remain.
    await act(() => presentOfflineToast({ duration: null }));
    await act(async () => logError(new Error('Network Error')));
    await passTime(60_000);
    expect(screen.getAllByRole('alert')).toHaveLength(1);
  });

  it('does not try again when its toast cannot be shown', async () => {
    // The rejection itself reads like a network failure, so reporting it could ask for another
    // toast, which would fail in the same way without end.
    const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockRejectedValue(new Error('network'));
    logError(new Error('Network Error'));
    await passTime(0);
    expect(showOverlay).toHaveBeenCalledTimes(1);
  });
});
