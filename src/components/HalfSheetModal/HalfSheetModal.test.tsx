/*
 * Mounts both sheets and checks who hears a close: the backdrop reports only where closeOnBackdrop
 * allows it, the close button in either case. A second test turns isVisible off and follows the
 * content until it is dropped. Timers are faked, so the exit runs without a real wait.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { HalfSheetModal } from './HalfSheetModal';
import { ModalBody } from './modalParts';
import { OverlayHalfModal } from './OverlayHalfModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['HalfSheetModal', undefined, 1, HalfSheetModal],
  ['HalfSheetModal', false, 0, HalfSheetModal],
  ['OverlayHalfModal', undefined, 0, OverlayHalfModal],
  ['OverlayHalfModal', true, 1, OverlayHalfModal],
])('%s with closeOnBackdrop %s hears %i backdrop presses', (_name, closeOnBackdrop, count, Sheet) => {
  const onCloseModal = jest.fn();
  render(<Sheet isVisible closeOnBackdrop={closeOnBackdrop} onCloseModal={onCloseModal} />);

  fireEvent(screen.getByTestId('sheet-backdrop'), 'responderRelease');
  expect(onCloseModal).toHaveBeenCalledTimes(count);
  fireEvent.press(screen.getByRole('button', { name: 'Close modal' }));
  // The button adds one call to those of the backdrop, so a count of 1 ends at 2.
  expect(onCloseModal).toHaveBeenCalledTimes(count + 1);
});

test('drops its content and says so once it has left', async () => {
  const onModalHide = jest.fn();
  const sheet = (isVisible: boolean) => (
    <HalfSheetModal isVisible={isVisible} onModalHide={onModalHide}>
      <ModalBody>Note</ModalBody>
    </HalfSheetModal>
  );
  render(sheet(false));
  screen.rerender(sheet(true));
  screen.rerender(sheet(false));
  expect(screen.getByText('Note')).toBeOnTheScreen();
  expect(onModalHide).not.toHaveBeenCalled();

  // The async form also lets promise callbacks run between timers.
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(screen.queryByText('Note')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});
