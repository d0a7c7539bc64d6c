import { useQuery } from '@tanstack/react-query';
import compact from 'lodash/compact';
import { useEffect, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { SearchSuggestion } from '@/commerce/records/listing';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { useKept } from '@/foundation/hooks/useKept';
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
  isWorthAsking(text) && isDataSource(commerceDataSource)
    ? commerceDataSource.customSearchSuggestion(text)
    : { query: text };

/** Asks for suggestions when the typing pauses. Those of the last pause stay until the next arrive. */
export function useSuggestions(keyword: string) {
  const [asked, setAsked] = useState('');
  useEffect(() => {
    const wait = isWorthAsking(keyword) ? FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT : 0;
    const pause = setTimeout(() => setAsked(keyword), wait);
    return () => clearTimeout(pause);
  }, [keyword]);

  const { data, isError, refetch } = useQuery({
    queryKey: ['suggestions', asked],
    queryFn: () => fetchSuggestions(asked),
  });
  const suggestion = useKept(data);
  const matchWord = useKept(data && firstPhraseOf(data)) ?? '';
  const results = useMemo(() => suggestion && rowsOf(suggestion), [suggestion]);

  return { results, matchWord, hasFailed: isError, retry: refetch };
}
