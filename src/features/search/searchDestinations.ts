import { stringify } from 'qs';
import { searchResultPath } from '@/foundation/destinations/browsing';
import type { SearchModalResult, SearchResultItem } from './types';

/** The link that merchandisers have set for exactly this text. An empty link is no redirect. */
export function findRedirect(redirects: Record<string, string> = {}, text: string): string | undefined {
  return (Object.hasOwn(redirects, text) && redirects[text]) || undefined;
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
