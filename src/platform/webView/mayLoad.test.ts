/*
 * Checks whether an address loads in the view, goes to the system or goes nowhere, with a spy on
 * linking.openURL to record what is opened. The table covers the immediate answer, and the last
 * test the fallback after an opening fails.
 */
import { waitFor } from '@testing-library/react-native';
import { linking } from '@/platform/linking/linking';
import { mayLoad } from './mayLoad';

test.each([
  ['a web page loads', 'https://shop.example/', true, []],
  ['so does a frame that a page wrote itself', 'about:srcdoc', true, []],
  ['a bank’s own app opens', 'somebank://approve?id=1', false, ['somebank://approve?id=1']],
  [
    'so does one that is named as for a browser',
    'intent://approve?id=1#Intent;package=com.somebank;scheme=somebank;end',
    false,
    ['somebank://approve?id=1'],
  ],
  ['an address that the owner takes goes nowhere', 'example.shop:/oauth?code=1', false, []],
])('%s', (_case, url, loads, opened) => {
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue(undefined);

  expect(mayLoad(url, (request) => !request.url.includes('oauth'))).toBe(loads);
  // Flattening the calls leaves just the addresses. No wait is needed, as openOutside calls
  // openURL before it first awaits.
  expect(openURL.mock.calls.flat()).toEqual(opened);
  openURL.mockRestore();
});

test('a page takes the place of an app that the phone lacks', async () => {
  const openURL = jest.spyOn(linking, 'openURL').mockRejectedValueOnce(new Error('No such app'));
  const fallback = 'S.browser_fallback_url=https%3A%2F%2Fsomebank.example%2Fget';

  expect(mayLoad(`intent://approve#Intent;scheme=somebank;${fallback};end`, undefined)).toBe(false);
  // The fallback opens only once the rejection is handled, which is after mayLoad has returned.
  await waitFor(() => expect(openURL).toHaveBeenLastCalledWith('https://somebank.example/get'));
  openURL.mockRestore();
});
