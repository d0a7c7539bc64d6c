/*
 * Fetches suggestions for the typed text through a query keyed by that text, and reduces the
 * answer to rows and one matching phrase. Every new text starts its own query, which sleeps before
 * it asks the shop, so quick typing costs no requests. Meanwhile `whileTyping` may supply
 * placeholder data, and `isLoading` tells callers that it is not yet the real answer.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { compact } from 'es-toolkit/array/compact';
import { useMemo } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { SearchSuggestion } from '@/commerce/records/listing';
import { brandRules } from '@/foundation/brand/brandRules';
import { FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { whileTyping } from '@/foundation/requests/whileTyping';
import { sleep } from '@/foundation/utils/sleep';
import type { SearchResultItem } from './types';

const SHORTEST_TEXT = 3;

/**
 * Brands come before products, and empty entries are dropped, so the rows keep the shop's order
 * within each group.
 */
const rowsOf = ({ brandSuggestions, productSuggestions }: SearchSuggestion): SearchResultItem[] =>
  compact([...(brandSuggestions?.brands ?? []), ...(productSuggestions?.products ?? [])]);

/**
 * The first non-empty phrase wins, looking through brands, then categories, then products.
 */
const firstPhraseOf = ({ brandSuggestions, categorySuggestions, productSuggestions }: SearchSuggestion) =>
  [brandSuggestions, categorySuggestions, productSuggestions]
    .flatMap((group) => group?.suggestedPhrases ?? [])
    .find(Boolean);

/**
 * With 'to' nothing is asked; 'tot' is long enough. Spaces count towards the length.
 */
const isWorthAsking = (text: string) =>
  brandRules.hasSearchSuggestions && isDataSource(commerceDataSource) && text.length >= SHORTEST_TEXT;

/** Asks for suggestions when the typing pauses. */
export function useSuggestions(keyword: string) {
  // Reading `signal` lets the query be cancelled when its text is replaced. If 'tot' becomes
  // 'tote' during the sleep, the first call wakes up aborted and returns a bare query without a
  // request.
  async function fetchSuggestions({ signal }: { signal: AbortSignal }): Promise<SearchSuggestion> {
    await sleep(FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT);
    return signal.aborted ? { query: keyword } : commerceDataSource.customSearchSuggestion(keyword);
  }

  const read = useQuery({
    queryKey: ['suggestions', keyword],
    queryFn: isWorthAsking(keyword) ? fetchSuggestions : skipToken,
    placeholderData: whileTyping(keyword),
  });

  // A text too short to ask about also counts as loading, since a skipped query stays pending. The
  // memo keeps the same array until the data changes.
  return {
    read,
    results: useMemo(() => read.data && rowsOf(read.data), [read.data]),
    matchWord: (read.data && firstPhraseOf(read.data)) ?? '',
    /** The shop has not said yet what there is for the text. */
    isLoading: read.isPending || read.isPlaceholderData,
  };
}
