/*
 * Joins the parts of the search around one piece of state, the keyword. It fills the field and
 * feeds useSuggestions, whose results go to SearchScreen; submitted texts, pressed results and
 * chosen terms go to the handlers of useSearchChoices, which is given both outcomes. SearchScreen
 * receives the bar, the idle view and the no-results view as render functions.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { fetchTrendingSearches } from '@/commerce/search/fetchTrendingSearches';
import { ReadState } from '@/components/ReadState/ReadState';
import { brandRules } from '@/foundation/brand/brandRules';
import { NAVIGATOR_SCREEN_ANIMATION_DELAY } from '@/foundation/constants/timing';
import { noRender } from '@/foundation/utils/noop';
import type { SearchBarHandle } from '@/qvcomponents/Search/SearchBar';
import { QMNoResults } from './NoResults/QMNoResults';
import { SearchBar } from './SearchBar';
import { SearchScreen } from './SearchScreen';
import { TrendingSearches } from './TrendingSearches';
import type { SearchOutcomes } from './types';
import { useSearchChoices } from './useSearchChoices';
import { useSuggestions } from './useSuggestions';

/** The search's body. The second brand's is only the field and the recent searches. */
export function SearchComponent({ resolveModal, rejectModal }: SearchOutcomes) {
  const searchBar = useRef<SearchBarHandle>(null);
  const [keyword, setKeyword] = useState('');
  // The default gives TrendingSearches a list to draw before the terms have arrived.
  const { data: trendingTerms = [] } = useQuery({
    queryKey: ['trendingSearches'],
    queryFn: fetchTrendingSearches,
  });
  const { read, results, matchWord, isLoading } = useSuggestions(keyword);
  // The remaining handlers are spread into QMNoResults below, so whatever else the hook returns
  // becomes a prop of that view.
  const { handleSubmitSearchResult, handleSearchSubmit, ...noResultsChoices } = useSearchChoices({
    resolveModal,
    rejectModal,
  });
  const { hasSearchSuggestions } = brandRules;

  useEffect(() => {
    // Focus waits until the opening animation is over. The cleanup drops the timer when the search
    // closes sooner.
    const timer = setTimeout(() => searchBar.current?.focusInput(), NAVIGATOR_SCREEN_ANIMATION_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // A search does not begin with a space.
  const handleInputChange = (text: string) => setKeyword(text === ' ' ? '' : text);

  // Returns a press handler for one term. The term is submitted directly and not read back from
  // keyword, which still holds the old text until the next render.
  const handleSearchSelection = (term: string) => () => {
    handleInputChange(term);
    handleSubmitSearchResult({ title: term, query: term });
  };

  // Without an answer the no-results place shows the state of the read, such as its failure, and
  // not a claim that nothing was found. A brand without suggestions gets neither that view nor the
  // idle one, has no scanner, and never counts as loading.
  return (
    <SearchScreen
      inputValue={keyword}
      results={results}
      resultsLoading={hasSearchSuggestions && isLoading}
      onInputSubmit={handleSearchSubmit}
      onResultPress={handleSubmitSearchResult}
      renderSearchBar={(onSubmit) => (
        <SearchBar
          ref={searchBar}
          value={keyword}
          onChange={handleInputChange}
          onSubmit={onSubmit}
          onClose={rejectModal}
          onScanPress={
            hasSearchSuggestions ? () => resolveModal({ url: '', openBarcodeScanner: true }) : undefined
          }
        />
      )}
      renderIdleState={() =>
        hasSearchSuggestions && (
          <TrendingSearches terms={trendingTerms} handleSearchSelection={handleSearchSelection} />
        )
      }
      renderNoResults={() =>
        hasSearchSuggestions &&
        (read.data ? (
          <QMNoResults
            keyword={read.data.query}
            matchWord={matchWord}
            handleSearchSelection={handleSearchSelection}
            {...noResultsChoices}
          />
        ) : (
          // At the top, clear of the keyboard.
          <View>
            <ReadState read={read}>{noRender}</ReadState>
          </View>
        ))
      }
    />
  );
}
