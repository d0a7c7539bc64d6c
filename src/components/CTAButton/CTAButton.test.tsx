/*
 * Presses the button under fake timers and counts the handler's calls while it is busy, debounced,
 * unmounted or refused. The remaining checks cover the haptic after a failure and what a payment
 * button shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sleep } from '@/foundation/utils/sleep';
import { endSession } from '@/framework/session/session';
import { fakeDevice } from '@/testing/device';
import { passTime } from '@/testing/interactions';
import { CTAButton } from './CTAButton';
import { CTAButtonTypes } from './types';

/**
 * Finds the button anew for each press and fails if more than one is on screen.
 */
const press = () => fireEvent.press(screen.getByRole('button'));
/**
 * Settles after two seconds, which leaves time to press a busy button.
 */
const slowHandler = () => jest.fn(() => sleep(2000));

// Must come before the render, so that the waits started by a press run on the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a busy button sends nothing more until its handler settles, even before it is redrawn', async () => {
  const handler = slowHandler();
  render(<CTAButton text="Save" enableLoading handleOnPress={handler} />);

  // Inside one `act` there is no redraw between the presses, so the second is stopped by the
  // hook's own flag and not by `disabled`.
  act(() => {
    press();
    press();
  });
  // By now the button has been redrawn as busy, and `disabled` refuses this press.
  press();
  expect(handler).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Save' })).toBeBusy();
  expect(screen.queryByText('Save')).toBeNull();

  await passTime(2000);
  press();
  expect(handler).toHaveBeenCalledTimes(2);
});

test('a debounced burst runs the handler of its last press once, whatever is drawn before and after', async () => {
  const [first, pressed, later] = [slowHandler(), slowHandler(), slowHandler()];
  render(<CTAButton enableDebounce handleOnPress={first} />);
  press();
  // The second press comes 200 ms after the first and starts the wait again, so nothing may run
  // until 500 ms after that second press.
  await passTime(200);
  screen.rerender(<CTAButton enableDebounce handleOnPress={pressed} />);
  press();
  screen.rerender(<CTAButton enableDebounce handleOnPress={later} />);

  await passTime(499);
  expect(pressed).not.toHaveBeenCalled();
  // Long enough for the two-second handler to finish and for a stray second run to show up.
  await passTime(5000);
  expect(pressed).toHaveBeenCalledTimes(1);
  for (const handler of [first, later]) expect(handler).not.toHaveBeenCalled();
});

test('a debounced press counts at once when its button goes away, but never for the next shopper', async () => {
  const handler = jest.fn();
  const open = () => render(<CTAButton enableDebounce handleOnPress={handler} />);
  const { unmount } = open();
  press();
  unmount();
  expect(handler).toHaveBeenCalledTimes(1);

  const left = open();
  press();
  // Ending the session before the unmount drops the waiting press, so the count stays at 1.
  endSession();
  left.unmount();
  await passTime(500);
  expect(handler).toHaveBeenCalledTimes(1);
});

test('a handler that throws frees the button and plays the error haptic', async () => {
  // Throws at once instead of returning a rejected promise; the hook's `try` catches both.
  const fail = () => {
    throw new Error('Refused');
  };
  render(<CTAButton useHaptics handleOnPress={fail} />);
  press();
  await passTime(0);

  // No text was given, so the name comes from the default label.
  expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled();
  expect(fakeDevice.haptics).toEqual(['notificationError']);
});

test.each([{ disabled: true }, { loading: true }])('refuses presses with %j', (state) => {
  const handler = jest.fn();
  render(<CTAButton {...state} handleOnPress={handler} />);
  press();
  expect(handler).not.toHaveBeenCalled();
});

test('a payment button is named by its text but shows only the logo', () => {
  render(<CTAButton type={CTAButtonTypes.paypal} text="Pay with PayPal" />);
  expect(screen.getByRole('button', { name: 'Pay with PayPal' })).toBeOnTheScreen();
  expect(screen.queryByText('Pay with PayPal')).toBeNull();
});
