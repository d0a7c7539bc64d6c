import { stringify } from 'qs';
import { searchResultPath } from '@/foundation/destinations/browsing';
import { toPlainText } from '@/foundation/forms/fieldKinds';
import type { SearchModalResult, SearchResultItem } from './types';

/**
 * The link that merchandisers have set for exactly this text or, as an iPhone types ’ for ', for one that differs in such
 * signs alone. An empty link is no redirect.
 */
export function findRedirect(redirects: Record<string, string> = {}, text: string): string | undefined {
  const plainText = toPlainText(text);
  const term = Object.hasOwn(redirects, text)
    ? text
    : Object.keys(redirects).find((key) => toPlainText(key) === plainText);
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
