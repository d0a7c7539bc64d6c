/*
 * Runs useRunning on its own and checks that a task handed in while another is under way is
 * dropped, and that the lock opens again afterwards.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useRunning } from './useRunning';

it('drops a second press, which can come before the button is redrawn as busy', async () => {
  const { result } = renderHook(useRunning);
  const add = jest.fn(async () => undefined);
  const [, run] = result.current;

  // Both calls use the run of one render and neither waits for the other, so the isRunning flag
  // could not stop the second. Only the ref inside useTaskLock, set before the task starts, can.
  await act(() => Promise.all([run(add), run(add)]));
  expect(add).toHaveBeenCalledTimes(1);

  // The finally of the first task has released the lock by now, so the same function runs a second
  // time.
  await act(() => run(add));
  expect(add).toHaveBeenCalledTimes(2);
});
