import { HOME_PATH } from '@/foundation/navigation/homePath';
import { getUrlQueryParam } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';
import { appLink } from './appLink';
import { formatSaleLink } from './formatSaleLink';

const queryOf = (url: string) => url.split('?')[1] ?? '';

/** A value of the URL's query, encoded so that it stays one value in an app link. */
const encodedParam = (name: string, url: string) =>
  encodeURIComponent(getUrlQueryParam(name, `?${queryOf(url)}`) ?? '');

function refinedSearchLink(url: string): string {
  const refinement = /\/r\/([^/?]*)/.exec(url)?.[1];
  const keyword = /[?&]q=([^&]*)/.exec(url)?.[1];
  return appLink(refinement && keyword ? `shop/pindex/r/${refinement}?keyword=${keyword}` : HOME_PATH);
}

function searchLink(url: string): string {
  const keyword = encodedParam('q', url);
  return appLink(keyword ? `shop/pindex?keyword=${keyword}` : HOME_PATH);
}

/** A product's page. It can lie below a sale, or name one in its query. */
const isProductPage = (url: string) => /^[^?#]+\.html([?#]|$)/.test(url);

/** The first rule whose text the URL contains gives the link. */
const RULES: [text: string, toLink: (url: string) => string][] = [
  ['webcat=sale-kids', () => appLink('shop/pindex/sale-kids-view-all-mobile')],
  ['webcat=sale-women', () => appLink('shop/pindex/sale-women-view-all-mobile')],
  ['webcat=sale-men', () => appLink('shop/pindex/sale-men-view-all-mobile')],
  ['/explore-gifting', () => appLink('shop/gifts-holiday')],
  ['/contactus', () => appLink('account/contact')],
  ['/sale', formatSaleLink],
  ['/search/r', refinedSearchLink],
  ['/giftcertpurchase?pid', (url) => appLink(`product/${encodedParam('pid', url)}`)],
  ['/search?q=', searchLink],
];

function storefrontPageLink(url: string): string {
  const domain = env.app.siteName.replace(/^https?:\/\/(www\.)?/, '');
  if (!url.includes(domain)) return url;

  const host = url.split('://')[1]?.replace('/', '');
  if (url.includes(`${domain}/?`) || host === domain || host === `www.${domain}`) return appLink(HOME_PATH);

  const page = /\/\/(.+html)/.exec(url)?.[1]?.split('//')[0];
  if (!page) return url;

  const link = page.replace(page.includes(`www.${domain}/`) ? `www.${domain}/` : `${domain}/`, appLink());
  const query = queryOf(url);
  return query && !link.includes('?') ? `${link}?${query}` : link;
}

/** The app link for an address of the web shop. A URL that no rule knows comes back unchanged. */
export function formatProductDeeplink(url: string): string {
  const rule = isProductPage(url) ? undefined : RULES.find(([text]) => url.includes(text));
  return (rule?.[1] ?? storefrontPageLink)(url);
}
