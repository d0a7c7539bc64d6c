/*
 * Draws one category title that rises into place and can be pressed. The press hands the whole
 * record to the parent, which does the navigating.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { CategoryRecord } from '@/commerce/records/category';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Rising } from './Rising';

/** On a short screen the titles close up, to leave the picture under them some room. */
const GAP = SCREEN_HEIGHT < 700 ? 8 : 30;

/**
 * index sets both the delay of the rise and the gap: of 4 titles, those at 0 to 2 get a margin and
 * the one at 3 gets none.
 */
interface Props {
  data: CategoryRecord;
  index: number;
  categoryCount: number;
  onItemPress: (category: CategoryRecord) => void;
}

/** One title of the shop's front page. */
export const RootCategoryItem = ({ data, index, categoryCount, onItemPress }: Props) => (
  <Rising index={index} style={index < categoryCount - 1 && styles.gap}>
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={() => onItemPress(data)}>
      <Text style={styles.title}>{data.title}</Text>
    </TouchableOpacity>
  </Rising>
);

/**
 * GAP is worked out once, when the module loads: a height of 667 gives 8, and 700 already gives
 * 30.
 */
const styles = StyleSheet.create({
  gap: { marginBottom: GAP },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.display,
    lineHeight: 44,
    letterSpacing: 0.53,
    color: palette.textPrimary,
    textAlign: 'center',
  },
});
