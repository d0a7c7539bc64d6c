/*
 * Lays out a search page: the bar, optional content beneath it, and a scrolling list of either the
 * given results or the recent searches. Typed text is kept here for the rows and also reported to
 * the owner, who does the searching and passes `results` back. Submitting a text or choosing a row
 * first records it in the history and then calls the owner.
 */
import { Fragment, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { kitImages } from '@/qvcomponents/kitImages';
import { RecentHeader, type RecentHeaderLook } from '@/qvcomponents/Search/RecentHeader';
import { SearchBar, type SearchBarHandle, type SearchBarProps } from '@/qvcomponents/Search/SearchBar';
import { SearchRow, type SearchRowLook } from '@/qvcomponents/Search/SearchRow';
import { SearchScreenStyles as styles } from '@/qvcomponents/Search/SearchScreenStyles';
import type { SearchEntry } from '@/qvcomponents/Search/searchHistory';
import { useSearchHistory } from '@/qvcomponents/Search/useSearchHistory';

export interface SearchScreenProps extends RecentHeaderLook, SearchRowLook {
  /** Without results the recent searches show. */
  results?: SearchEntry[];
  onResultPress?: (entry: SearchEntry) => void;
  onInputSubmit?: (value: string) => void;
  onInputChange?: (value: string) => void;
  onClose?: () => void;
  searchBarProps?: SearchBarProps;
  searchBarShouldFocus?: boolean;
  renderResultItem?: (entry: SearchEntry, index: number, inputValue: string) => ReactNode;
  renderResultsHeader?: () => ReactNode;
  renderNoResults?: () => ReactNode;
  renderContentUnderSearchBar?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  searchBarContainerStyle?: StyleProp<ViewStyle>;
  searchResultsScrollViewStyle?: StyleProp<ViewStyle>;
}

/**
 * `results` has three cases. Undefined shows the history, a filled array shows its entries, and an
 * empty array removes the whole scroll area, since only a length of exactly 0 fails the check.
 */
export function SearchScreen({ results, searchBarShouldFocus = true, ...props }: SearchScreenProps) {
  const bar = useRef<SearchBarHandle>(null);
  const [inputValue, setInputValue] = useState('');
  const { history, add, clear } = useSearchHistory<SearchEntry>();

  // Runs after mounting, when the ref is already set. It runs again if the flag changes, but
  // turning the flag off does not take the focus away.
  useEffect(() => {
    if (searchBarShouldFocus) bar.current?.focusInput();
  }, [searchBarShouldFocus]);

  // The copy in state is what rows receive as their query, so this must run on each change.
  // `searchBarProps` is spread last on the bar, so an `onChange` or `onSubmit` in it replaces
  // these handlers, and with them the copy or the history entry.
  const onChange = (value: string) => {
    setInputValue(value);
    props.onInputChange?.(value);
  };
  // A typed search has no separate title, so 'linen' is stored with 'linen' as both title and
  // query.
  const onSubmit = (value: string) => {
    add({ title: value, query: value });
    props.onInputSubmit?.(value);
  };
  // Serves results and recent searches alike, so pressing a recent search adds it again and
  // reports it through `onResultPress`.
  const choose = (entry: SearchEntry) => {
    add(entry);
    props.onResultPress?.(entry);
  };

  // Rows are keyed by position, so they should hold no state of their own. A custom
  // `renderResultItem` is not given `choose`, so its presses neither enter the history nor reach
  // `onResultPress` unless the caller sees to it.
  const renderRow = (entry: SearchEntry, index: number) => (
    <Fragment key={index}>
      {props.renderResultItem ? (
        props.renderResultItem(entry, index, inputValue)
      ) : (
        <SearchRow {...props} title={entry.title} query={inputValue} onPress={() => choose(entry)} />
      )}
    </Fragment>
  );

  return (
    <SafeAreaView style={[styles.modalContainer, props.style]}>
      <View style={[styles.searchBarContainer, props.searchBarContainerStyle]}>
        <SearchBar
          ref={bar}
          showSearchIcon
          searchIcon={kitImages.search}
          cancelButtonAlwaysVisible
          onCancel={props.onClose}
          onSubmit={onSubmit}
          onChange={onChange}
          {...props.searchBarProps}
        />
      </View>
      {props.renderContentUnderSearchBar?.()}
      {results?.length !== 0 && (
        <ScrollView
          keyboardShouldPersistTaps="always"
          keyboardDismissMode="on-drag"
          style={[styles.resultsContainer, props.searchResultsScrollViewStyle]}
        >
          {results
            ? props.renderResultsHeader?.()
            : history.length > 0 && <RecentHeader {...props} onClear={clear} />}
          {(results ?? history).map(renderRow)}
          {!results && props.renderNoResults?.()}
        </ScrollView>
      )}
    </SafeAreaView>
  );
}
