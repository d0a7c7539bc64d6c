import { skipToken, useQuery } from '@tanstack/react-query';
import compact from 'lodash/compact';
import { useEffect, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { SearchSuggestion } from '@/commerce/records/listing';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { whileTyping } from '@/foundation/requests/whileTyping';
import type { SearchResultItem } from './types';

const SHORTEST_TEXT = 3;

const rowsOf = ({ brandSuggestions, productSuggestions }: SearchSuggestion): SearchResultItem[] =>
  compact([...(brandSuggestions?.brands ?? []), ...(productSuggestions?.products ?? [])]);

const firstPhraseOf = ({ brandSuggestions, categorySuggestions, productSuggestions }: SearchSuggestion) =>
  [brandSuggestions, categorySuggestions, productSuggestions]
    .flatMap((group) => group?.suggestedPhrases ?? [])
    .find(Boolean);

const isWorthAsking = (text: string) =>
  getBrandObject({ vevozadurodu: true, tamsel: false }) && text.length >= SHORTEST_TEXT;

const fetchSuggestions = async (text: string): Promise<SearchSuggestion> =>
  isDataSource(commerceDataSource) ? commerceDataSource.customSearchSuggestion(text) : { query: text };

/** Asks for suggestions when the typing pauses. */
export function useSuggestions(keyword: string) {
  const [asked, setAsked] = useState('');
  useEffect(() => {
    if (!isWorthAsking(keyword)) return;
    const pause = setTimeout(() => setAsked(keyword), FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT);
    return () => clearTimeout(pause);
  }, [keyword]);

  const read = useQuery({
    queryKey: ['suggestions', asked],
    queryFn: asked ? () => fetchSuggestions(asked) : skipToken,
    placeholderData: whileTyping(keyword),
  });

  return {
    read,
    results: useMemo(() => read.data && rowsOf(read.data), [read.data]),
    matchWord: (read.data && firstPhraseOf(read.data)) ?? '',
    /** The shop has not said yet what there is for the text. */
    isLoading: asked !== keyword || read.isPending || read.isPlaceholderData,
  };
}
