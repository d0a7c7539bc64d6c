/**
 * @brand tamsel
 */

import { formatProductDeeplink } from '@/foundation/links/formatProductDeeplink';
import { env } from '@/framework/env/env';
import { signInAs } from '@/testing/commerce';
import { formatUrl } from './linkTargets';

// Each address goes through formatProductDeeplink first, as acceptLink does it, so the cases cover
// the rewriting and the mapping together.
test.each(['', '/search?q=', '/pplp/account'])(
  'the storefront’s "%s" leads a member to the feed',
  async (path) => {
    await signInAs();
    expect(await formatUrl(formatProductDeeplink(env.app.siteName + path))).toBe('zuzir://feed');
  },
);
