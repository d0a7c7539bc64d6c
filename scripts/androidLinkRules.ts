/**
 * Lists the link rules as objects with one matcher each: an exact path, the start of a path, or a
 * pattern in which ".*" stands for any run of characters.
 */
type LinkRule = { path: string } | { pathPrefix: string } | { pathPattern: string };

/**
 * Gives one rule for each path, in order, ready to be spread into the list.
 */
const prefixes = (...paths: string[]) => paths.map((pathPrefix) => ({ pathPrefix }));

/** The storefront's addresses that Android hands to the app. */
export const androidLinkRules: LinkRule[] = [
  ...prefixes('/women', '/men', '/kids', '/baby', '/home', '/gifts-for-the-host-cg'),
  { path: '/Giftcertpurchase' },
  ...prefixes('/customize'),
  { path: '/stores' },
  ...prefixes('/brands', '/account', '/davrin-olvesk-collection'),
  { path: '/qmmag' },
  { path: '/cart' },
  { path: '/.*cg.*/.*' },
  ...prefixes('/search', '/homepage', '/pplp/account'),
  { pathPattern: '/search/r/.*?q=.*' },
  { pathPattern: '/support.*a=.*' },
  ...prefixes('/support', '/customerservice'),
  { pathPattern: '/customerservice.*cid=.*' },
  ...prefixes('/wishlist', '/explore-gifting', '/contactus', '/giftcertpurchase'),
  { pathPattern: '/giftcertpurchase.*pid=.*' },
  { path: '/' },
  ...prefixes('/sale'),
];
