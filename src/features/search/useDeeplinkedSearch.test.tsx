/*
 * Mounts a bare component that uses the hook, as a brand's first tab would, and opens the app's
 * search link twice. Only `showSearch` is mocked, so the link, the stored flag and the
 * subscription run for real.
 */
import { act } from '@testing-library/react-native';
import { formatUrl } from '@/app/links/linkTargets';
import { appLink } from '@/foundation/links/appLink';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { renderWithApp } from '@/testing/renderWithApp';
import { showSearch } from './showSearch';
import { useDeeplinkedSearch } from './useDeeplinkedSearch';

jest.mock('./showSearch', () => ({ showSearch: jest.fn(async () => undefined) }));

function FirstTab() {
  useDeeplinkedSearch();
  return null;
}

test('a link opens the search, but not over a payment', async () => {
  const mustBeFinished = jest.spyOn(Navigation, 'mustBeFinished').mockReturnValue(true);
  renderWithApp(<FirstTab />);
  // The wait gives the hook time to read and clear the flag, which happens after the link itself
  // has resolved.
  const openLink = () => act(() => formatUrl(appLink('search')).then(() => sleep(50)));

  await openLink();
  expect(showSearch).not.toHaveBeenCalled();
  mustBeFinished.mockReturnValue(false);
  await openLink();
  // One call and not two: the link refused during the payment was used up, not kept for later.
  expect(showSearch).toHaveBeenCalledTimes(1);
});
