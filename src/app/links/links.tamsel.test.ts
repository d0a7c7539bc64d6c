/**
 * @brand tamsel
 */

import { getBaseURL } from '@/app/dormant/getBaseURL';
import { formatProductDeeplink } from '@/foundation/links/formatProductDeeplink';
import { env } from '@/framework/env/env';
import { signInAs } from '@/testing/commerce';
import { formatUrl } from './linkTargets';

test.each(['', '/search?q=', '/pplp/account'])(
  'the storefront’s "%s" leads a member to the feed',
  async (path) => {
    await signInAs();
    expect(await formatUrl(formatProductDeeplink(env.app.siteName + path))).toBe('zuzir://feed');
  },
);

test('the brand’s own links begin with its scheme', () => {
  expect(getBaseURL()).toBe('dazedeved://');
});
