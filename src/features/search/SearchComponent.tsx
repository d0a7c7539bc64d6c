import { useEffect, useRef, useState } from 'react';
import { fetchTrendingSearches } from '@/commerce/search/fetchTrendingSearches';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { NAVIGATOR_SCREEN_ANIMATION_DELAY } from '@/foundation/constants/timing';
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
  const [trendingTerms, setTrendingTerms] = useState<string[]>([]);
  const { results, matchWord } = useSuggestions(keyword);
  const { handleSubmitSearchResult, handleSearchSubmit, ...noResultsChoices } = useSearchChoices({
    resolveModal,
    rejectModal,
  });
  const isMainBrand = !isTamsel();

  useEffect(() => {
    const timer = setTimeout(() => searchBar.current?.focusInput(), NAVIGATOR_SCREEN_ANIMATION_DELAY);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    void fetchTrendingSearches().then(setTrendingTerms);
  }, []);

  // A search does not begin with a space.
  const handleInputChange = (text: string) => setKeyword(text === ' ' ? '' : text);

  const handleSearchSelection = (term: string) => () => {
    handleInputChange(term);
    handleSubmitSearchResult({ title: term, query: term });
  };

  return (
    <SearchScreen
      inputValue={keyword}
      results={results}
      onInputSubmit={handleSearchSubmit}
      onResultPress={handleSubmitSearchResult}
      renderSearchBar={(onSubmit) => (
        <SearchBar
          ref={searchBar}
          value={keyword}
          onChange={handleInputChange}
          onSubmit={onSubmit}
          onClose={rejectModal}
          onScanPress={isMainBrand ? () => resolveModal({ url: '', openBarcodeScanner: true }) : undefined}
        />
      )}
      renderIdleState={() =>
        isMainBrand && (
          <TrendingSearches terms={trendingTerms} handleSearchSelection={handleSearchSelection} />
        )
      }
      renderNoResults={() =>
        isMainBrand && (
          <QMNoResults
            keyword={keyword}
            matchWord={matchWord}
            handleSearchSelection={handleSearchSelection}
            {...noResultsChoices}
          />
        )
      }
    />
  );
}
