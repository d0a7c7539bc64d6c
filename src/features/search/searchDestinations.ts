import { stringify } from 'qs';
import { searchResultPath } from '@/foundation/destinations/browsing';
import type { SearchModalResult, SearchResultItem } from './types';

const withPlainApostrophes = (text: string) => text.replace(/[‘’]/g, "'");

/**
 * The link that merchandisers have set for exactly this text or, as an iPhone types ’ for ', for one that differs in its
 * apostrophes alone. An empty link is no redirect.
 */
export function findRedirect(redirects: Record<string, string> = {}, text: string): string | undefined {
  const plainText = withPlainApostrophes(text);
  const term = Object.hasOwn(redirects, text)
    ? text
    : Object.keys(redirects).find((key) => withPlainApostrophes(key) === plainText);
  return (term !== undefined && redirects[term]) || undefined;
}

export function getSearchResult(item: SearchResultItem, isFromList: boolean): SearchModalResult | undefined {
  const { title, productId, categoryId, query } = item;
  const keyword = query || title;
  if (!productId && !categoryId && !keyword) return undefined;

  return {
    url: searchResultPath(productId, stringify(categoryId ? { categoryId } : { keyword })),
    title,
    productId,
    searchProductQuery: {},
    productFindingMethod: isFromList ? 'search/suggestion' : undefined,
  };
}
