/*
 * Checks which held objects `useReadAgain` treats as old, with a fixed clock and a mock for the
 * read.
 */
import { renderHook } from '@testing-library/react-native';
import { QueryProvider } from '@/state/QueryProvider';
import '@/testing/clearQueries';
import { MINUTE } from '@/testing/commerce';
import { useReadAgain } from './useReadAgain';

afterEach(() => jest.restoreAllMocks());

test('what was loaded long before it is first shown is read again, and what came since is not', () => {
  // Sets the clock 31 minutes ahead, so the app's start counts as long ago.
  const now = Date.now() + 31 * MINUTE;
  jest.spyOn(Date, 'now').mockReturnValue(now);
  const readAgain = jest.fn(async () => undefined);
  const show = (initialProps?: object) =>
    renderHook((held: object | undefined) => useReadAgain(held, readAgain), {
      wrapper: QueryProvider,
      initialProps,
    });

  // Arrives by rerender and is timed at the mocked now; the second `show` finds that time
  // remembered.
  const fresh = {};
  show(undefined).rerender(fresh);
  show(fresh);
  expect(readAgain).not.toHaveBeenCalled();
  // A new object that is there from the first render is dated to the app's start.
  show({});
  expect(readAgain).toHaveBeenCalledTimes(1);
});
