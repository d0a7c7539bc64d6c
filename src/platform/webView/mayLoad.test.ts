import { linking } from '@/platform/linking/linking';
import { mayLoad } from './mayLoad';

test.each([
  ['a web page loads', 'https://shop.example/', true, []],
  ['so does a frame that a page wrote itself', 'about:srcdoc', true, []],
  ['a bank’s own app opens', 'somebank://approve?id=1', false, ['somebank://approve?id=1']],
  ['an address that the owner takes goes nowhere', 'example.shop:/oauth?code=1', false, []],
])('%s', (_case, url, loads, opened) => {
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue(undefined);

  expect(mayLoad(url, (request) => !request.url.includes('oauth'))).toBe(loads);
  expect(openURL.mock.calls.flat()).toEqual(opened);
  openURL.mockRestore();
});
