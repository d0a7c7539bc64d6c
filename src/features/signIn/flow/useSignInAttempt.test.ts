/*
 * Checks when an attempt counts as overtaken: unmounting its component ends it, unless `goOn` is
 * called.
 */
import { renderHook } from '@testing-library/react-native';
import { useSignInAttempt } from './useSignInAttempt';

test.each([
  ['ends with its form', false, true],
  ['goes on when only a link has closed the form under the provider’s page', true, false],
])('a sign-in %s', async (_, comesFromProvider, ends) => {
  const { result, unmount } = renderHook(useSignInAttempt);
  const seen: boolean[] = [];
  await result.current(async (isOvertaken, goOn) => {
    seen.push(isOvertaken());
    unmount();
    // Comes after the unmount, so `goOn` has to work on a form already closed.
    if (comesFromProvider) goOn();
    seen.push(isOvertaken());
  });
  expect(seen).toEqual([false, ends]);
});
