/*
 * Draws one pressable search result with the typed text picked out in its title. The title and
 * query go to HighlightedText, while a press goes straight to the caller. Caller styles come after
 * the built-in ones in each list, so they win where both set the same property.
 */
import { type StyleProp, type TextStyle, TouchableHighlight, View, type ViewStyle } from 'react-native';
import { HighlightedText } from './HighlightedText';
import { SearchScreenStyles as styles } from './SearchScreenStyles';

export interface SearchRowLook {
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
}

interface Props extends SearchRowLook {
  title: string;
  /** The typed text, which stands out in the title. */
  query: string;
  onPress: () => void;
}

export function SearchRow({ title, query, onPress, itemStyle, itemTextStyle, highlightStyle }: Props) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      aria-label={`Search ${title}`}
      underlayColor="#f8f8f8"
      onPress={onPress}
      style={[styles.resultItem, itemStyle]}
    >
      <View>
        <HighlightedText
          text={title}
          query={query}
          style={[styles.suggestionTitle, itemTextStyle]}
          highlightStyle={[styles.suggestionHighlight, highlightStyle]}
        />
      </View>
    </TouchableHighlight>
  );
}
