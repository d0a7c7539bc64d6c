/*
 * Draws the search bar and, below it, the view that `chooseView` picks from the text, the results
 * and the loading flag. The bar, the idle content and the empty view come from the parent as
 * render functions. Submitting text and pressing a row both pass through handlers here, which add
 * to the stored history before they tell the parent. History and suggestions share one row
 * renderer, so a recent search behaves like a suggestion when pressed.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { RecentHeader } from '@/qvcomponents/Search/RecentHeader';
import { SearchRow } from '@/qvcomponents/Search/SearchRow';
import { useSearchHistory } from '@/qvcomponents/Search/useSearchHistory';
import { brandStyles } from './searchStyles';
import type { SearchResultItem } from './types';

interface Props {
  inputValue: string;
  results?: SearchResultItem[];
  /** The text has not been answered yet, and `results` are those of the text before. */
  resultsLoading?: boolean;
  onInputSubmit: (text: string) => void;
  onResultPress: (item: SearchResultItem, isFromList: true) => void;
  renderSearchBar: (onSubmit: (text: string) => void) => ReactNode;
  renderIdleState: () => ReactNode;
  renderNoResults: () => ReactNode;
}

/**
 * Loading alone does not change the view once there are results to show. With the text 'to'
 * loading and no results yet, the idle view stays; with two results left from 'to' while 'tot'
 * loads, those two rows stay. Blank text wins over everything, so old results are not shown under
 * an empty field.
 */
function chooseView({ inputValue, results, resultsLoading }: Props): 'idle' | 'results' | 'no-results' {
  if (inputValue.trim() === '' || (resultsLoading && !results)) return 'idle';
  return results?.length ? 'results' : 'no-results';
}

function ScrollingBody({ children }: PropsWithChildren) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={brandStyles.searchResultsScrollView}
    >
      {children}
    </ScrollView>
  );
}

/** The bar over one of three views: recent searches, suggestions, or no results. It records what is searched. */
export function SearchScreen(props: Props) {
  const { inputValue, results } = props;
  const { history, add, clear } = useSearchHistory<SearchResultItem>();
  const showing = chooseView(props);

  const handleSubmit = (text: string) => {
    // Blank text is not recorded, but the parent still hears of it and decides what to do. The
    // text is kept untrimmed, as both title and query.
    if (text.trim()) add({ title: text, query: text });
    props.onInputSubmit(text);
  };
  const handleResultPress = (item: SearchResultItem) => {
    // A row without a title would leave an empty line in the history. It still counts as a press.
    if (item.title) add(item);
    props.onResultPress(item, true);
  };

  // Rows of the history get the current text as `query` too, though in the idle view that text is
  // often blank. The key falls back to the title for rows without a product.
  const renderItem = (item: SearchResultItem) => (
    <SearchRow
      key={item.productId ?? item.title}
      title={item.title}
      query={inputValue}
      onPress={() => handleResultPress(item)}
      itemStyle={brandStyles.item}
      itemTextStyle={brandStyles.itemText}
      highlightStyle={brandStyles.highlight}
    />
  );

  const renderHistory = () => (
    <View style={brandStyles.recentHistoryWrap}>
      <RecentHeader
        recentTitle={string(keys.keldane.search.recentSearches)}
        recentTitleWrap={brandStyles.recentTitleWrap}
        recentTitleStyle={brandStyles.recentTitle}
        clearButtonWrap={brandStyles.clearButtonWrap}
        clearButtonStyle={brandStyles.clearButton}
        onClear={clear}
      />
      {history.map(renderItem)}
    </View>
  );

  const renderResult = () => {
    if (showing === 'idle') {
      return (
        <ScrollingBody>
          {history.length > 0 && renderHistory()}
          {props.renderIdleState()}
        </ScrollingBody>
      );
    }
    // This view gets no scroll view or keyboard handling from here, so the parent's renderer has
    // to bring what it needs.
    if (showing === 'no-results') return props.renderNoResults();
    return <ScrollingBody>{results?.map(renderItem)}</ScrollingBody>;
  };

  return (
    <SafeAreaView style={brandStyles.wrapper}>
      <View style={brandStyles.searchBarContainer}>{props.renderSearchBar(handleSubmit)}</View>
      {renderResult()}
    </SafeAreaView>
  );
}
