import { linking } from '@/platform/linking/linking';
import { mayLoad } from './mayLoad';

test.each([
  ['a web page', 'https://shop.example/', undefined, true],
  ['a frame that a page wrote itself', 'about:srcdoc', undefined, true],
  ['a bank’s own app', 'somebank://approve?id=1', undefined, false],
  ['a bank’s own app, where any scheme is the page’s', 'somebank://approve?id=1', ['*'], true],
])('%s', (_case, url, originWhitelist, staysInView) => {
  const openURL = jest.spyOn(linking, 'openURL').mockResolvedValue(undefined);

  expect(mayLoad(url, { originWhitelist })).toBe(staysInView);
  expect(openURL.mock.calls).toEqual(staysInView ? [] : [[url]]);
  openURL.mockRestore();
});
