/*
 * Draws the heading above the recent searches, with a button that calls back to clear them. It
 * holds no list and clears nothing itself; the texts come from the translations unless the caller
 * replaces them.
 */
import { type StyleProp, Text, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { tr, trKeys } from '@/qvcomponents/translations';
import { SearchScreenStyles as styles } from './SearchScreenStyles';

export interface RecentHeaderLook {
  /**
   * Shown exactly as given; the colon is added only to the translated default.
   */
  recentTitle?: string;
  /**
   * Changes only the visible text: the label for screen readers stays the translated one.
   */
  clearButtonText?: string;
  recentTitleWrap?: StyleProp<ViewStyle>;
  recentTitleStyle?: StyleProp<TextStyle>;
  clearButtonWrap?: StyleProp<ViewStyle>;
  clearButtonStyle?: StyleProp<TextStyle>;
}

export function RecentHeader({ onClear, ...props }: RecentHeaderLook & { onClear: () => void }) {
  const { recentSearches, actions } = trKeys.keldane.search;
  return (
    <View style={[styles.recentSearchContainer, props.recentTitleWrap]}>
      <Text style={[styles.recentSearch, props.recentTitleStyle]}>
        {props.recentTitle ?? `${tr.string(recentSearches)}:`}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={tr.string(actions.clear.accessibility)}
        onPress={onClear}
        style={props.clearButtonWrap}
      >
        <Text style={[styles.recentSearchClearText, props.clearButtonStyle]}>
          {props.clearButtonText ?? tr.string(actions.clear.actionBtn)}
        </Text>
      </TouchableOpacity>
    </View>
  );
}
