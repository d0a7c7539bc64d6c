/*
 * Holds the look of the search bar, including the padding of its cancel button. The input takes
 * the width left in its row, and a minWidth of 0 lets it shrink there.
 */
import { StyleSheet } from 'react-native';
import { textSize } from '@/foundation/theme/textSize';

export const SearchBarStyles = StyleSheet.create({
  container: {},
  searchBarContainer: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minWidth: 0, fontSize: textSize.base, paddingHorizontal: 10, minHeight: 44 },
  inputContainer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#333',
  },
  rightButton: { padding: 10 },
  searchIcon: { width: 30, height: 25, opacity: 0.2, marginLeft: 10 },
  searchIconFocused: { opacity: 1 },
  locateButton: {},
  locateIcon: { width: 25, height: 25, marginRight: 10 },
  clearIconWrapper: { position: 'absolute', right: 0 },
  clearIcon: { width: 25, height: 25 },
});
