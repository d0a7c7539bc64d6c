/*
 * Holds the styles of the search screen. The bar, the result rows and the recent-search heading
 * get the same bottom line by spreading one object, so a change to it reaches all three.
 */
import { StyleSheet } from 'react-native';
import { textSize } from '@/foundation/theme/textSize';

const divider = { borderBottomWidth: 1, borderBottomColor: '#eee' };

export const SearchScreenStyles = StyleSheet.create({
  modalContainer: { flex: 1 },
  searchBarContainer: { ...divider, padding: 10 },
  resultsContainer: {},
  resultItem: { ...divider, padding: 15 },
  recentSearchContainer: {
    ...divider,
    padding: 15,
    paddingBottom: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
  },
  recentSearch: { fontSize: textSize.label, color: '#999' },
  recentSearchClearText: {},
  suggestionTitle: {},
  suggestionHighlight: { fontWeight: 'bold' },
});
