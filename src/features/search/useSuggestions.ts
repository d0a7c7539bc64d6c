import compact from 'lodash/compact';
import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { SearchSuggestion } from '@/commerce/records/listing';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';
import type { SearchResultItem } from './types';

const SHORTEST_TEXT = 3;

const rowsOf = ({ brandSuggestions, productSuggestions }: SearchSuggestion): SearchResultItem[] =>
  compact([...(brandSuggestions?.brands ?? []), ...(productSuggestions?.products ?? [])]);

const firstPhraseOf = ({ brandSuggestions, categorySuggestions, productSuggestions }: SearchSuggestion) =>
  [brandSuggestions, categorySuggestions, productSuggestions]
    .flatMap((group) => group?.suggestedPhrases ?? [])
    .find(Boolean);

/** Asks for suggestions when the typing pauses. Those of the last pause stay until the next arrive. */
export function useSuggestions(keyword: string) {
  const [results, setResults] = useState<SearchResultItem[]>();
  const [matchWord, setMatchWord] = useState('');

  useEffect(() => {
    if (isTamsel() || keyword.length < SHORTEST_TEXT || !isDataSource(commerceDataSource)) {
      setResults(undefined);
      return;
    }

    let dropAnswer = doNothing;
    const pause = setTimeout(() => {
      dropAnswer = followRequest(commerceDataSource.customSearchSuggestion(keyword), (suggestion) => {
        setResults(rowsOf(suggestion));
        setMatchWord((earlier) => firstPhraseOf(suggestion) ?? earlier);
      });
    }, FETCH_SUGGESTIONS_DEBOUNCE_TIMEOUT);
    return () => {
      clearTimeout(pause);
      dropAnswer();
    };
  }, [keyword]);

  return { results, matchWord };
}
