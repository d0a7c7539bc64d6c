/**
 * @os android
 */
import { act, render, screen, within } from '@testing-library/react-native';
import { Modal } from '@/platform/modal/Modal';
import { Presenter } from '@/platform/modal/Presenter';
import { Navigation } from '@/platform/navigation/Navigation';
import { Overlays } from '@/platform/navigation/views/Overlays';
import { Notification } from './Notification';
import { registerToast } from './registerToast';

/**
 * Both modals stay mounted and only their visibility changes, so a rerender opens or closes them
 * around a toast that is already showing.
 */
const app = (...open: string[]) => (
  <>
    {['sheet', 'picker'].map((modal) => (
      <Presenter key={modal}>
        <Modal visible={open.includes(modal)} testID={modal} />
      </Presenter>
    ))}
    <Overlays />
  </>
);

it('lies over the topmost modal, each of which is a window over the app', async () => {
  registerToast();
  render(app('sheet'));
  // With no duration the toast cannot time out between the steps.
  await act(async () => Notification.showToast('Saved', { duration: null }));
  const isIn = (modal: string) => within(screen.getByTestId(modal)).queryByRole('status') !== null;
  expect(isIn('sheet')).toBe(true);

  // The picker opens after the sheet and is now on top, so the toast must move there and leave no
  // copy behind.
  screen.rerender(app('sheet', 'picker'));
  expect([isIn('sheet'), isIn('picker')]).toEqual([false, true]);

  // With both modals closed the toast must survive in the app's own window, once.
  screen.rerender(app());
  expect(screen.getAllByRole('status')).toHaveLength(1);
  await act(() => Navigation.dismissAllOverlays());
});
