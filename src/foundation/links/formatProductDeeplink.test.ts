/*
 * Runs `formatProductDeeplink` over shop addresses, app links and foreign URLs, and with it the
 * rules for sales, searches and product pages. The shop's address is replaced before each test and
 * restored after it, while the app's scheme is taken as the environment gives it.
 */
import { env } from '@/framework/env/env';
import { formatProductDeeplink } from './formatProductDeeplink';

const SITE = 'https://www.shop.example';

// This works because the link functions read `env.app` on each call; a copy taken at import would
// miss the replacement.
beforeEach(() => jest.replaceProperty(env.app, 'siteName', SITE));
afterEach(() => jest.restoreAllMocks());

// "/men-shoes-boots/sale" is split at its hyphens, and only the first two parts count: "men" and
// "shoes" give "men-sale-shoes". Addresses ending in ".html" before the query skip the rules, so
// "/sale/men/123.html" stays a product page.
test.each([
  ['', 'for-you'],
  ['/', 'for-you'],
  ['/?utm_source=mail', 'for-you'],
  ['/men?webcat=sale-women', 'shop/pindex/sale-women-view-all-mobile'],
  ['/explore-gifting', 'shop/gifts-holiday'],
  ['/contactus', 'account/contact'],
  ['/sale/women', 'shop/sale'],
  ['/sale-event?ab=1', 'sale-event?ab=1'],
  ['/men/sale', 'shop/pindex/sale-men-view-all-mobile'],
  ['/men-shoes-boots/sale', 'shop/pindex/men-sale-shoes'],
  ['/men/sale/r/blue?x=1', 'shop/pindex/sale-men-view-all-mobile/r/blue'],
  ['/men/sale?prefn1=size&prefv1=M', 'shop/pindex/sale-men-view-all-mobile/r/men?prefn1=size&prefv1=M'],
  ['/search/r/blue?q=polo%20shirt&x=1', 'shop/pindex/r/blue?keyword=polo%20shirt'],
  ['/search/r/blue', 'for-you'],
  ['/search?q=', 'for-you'],
  ['/search?q=shirts+%26+ties%23', 'shop/pindex?keyword=shirts%20%26%20ties%23'],
  ['/search?q=100%', 'shop/pindex?keyword=100%25'],
  ['/giftcertpurchase?pid=..%2Faccount%3F', 'product/..%2Faccount%3F'],
  ['/sale/men/123.html?a=1', 'sale/men/123.html?a=1'],
  ['/men/sale/123.html', 'men/sale/123.html'],
  ['/women/123.html?webcat=sale-women', 'women/123.html?webcat=sale-women'],
  ['/men/www-polo/123.html?color=navy', 'men/www-polo/123.html?color=navy'],
])('the storefront’s "%s" leads to "%s"', (path, target) => {
  expect(formatProductDeeplink(SITE + path)).toBe(`zuzir://${target}`);
  expect(formatProductDeeplink(`https://shop.example${path}`)).toBe(`zuzir://${target}`);
});

// "://" becomes "/", so "men" is the first segment here too, as in a shop address.
test('an app link to a sale leads to its listing', () => {
  expect(formatProductDeeplink('zuzir://men/sale')).toBe('zuzir://shop/pindex/sale-men-view-all-mobile');
});

// Several of these contain "/sale" and do reach the sale rule, which hands back paths that begin
// with one of the app's own segments, such as "shop" or "discover". "??/sale" has no segment left
// once its query is cut at the second "?".
test.each([
  `${SITE}/account`,
  'https://elsewhere.example/polo.html',
  'zuzir://product/123',
  'zuzir://sale-event',
  'zuzir://shop/sale',
  'zuzir://shop/pindex/sale-men-view-all-mobile',
  'zuzir://pindex/sale-men',
  'zuzir://discover/sale-2026',
  'zuzir://men/sale/123.html',
  '??/sale',
  '',
])('"%s" comes back unchanged', (url) => {
  expect(formatProductDeeplink(url)).toBe(url);
});
