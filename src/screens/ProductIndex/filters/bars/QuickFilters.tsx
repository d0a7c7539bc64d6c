/*
 * Shows the values of one refinement as a row of text buttons that scrolls sideways, and
 * underlines the one last pressed. A press reports the choice, marks the value and passes it to
 * the provider, whose query then comes back and confirms or drops the mark.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { plpQuickFilterEngagementAnalyticsEvent } from '@/analytics/events/listing';
import type { ProductIndexRefinement } from '@/commerce/records/listing';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isEqual } from '@/foundation/utils/isEqual';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';

/**
 * A minimum for the row, which taller content can stretch past 40.
 */
export const QUICK_FILTERS_HEIGHT = 40;

/** The values of one refinement. A press makes its value the listing's only refinement. */
export function QuickFilters({ filterData }: { filterData: ProductIndexRefinement }) {
  const { applyFilters, query } = usePIPProvider();
  const routePath = useRoutePath();
  // Holds a pressed value only. One that the query already had on mount, or got from elsewhere, is
  // not underlined.
  const [marked, setMarked] = useState<string>();
  // Drops the mark during render once the query no longer has exactly this value. With "red"
  // marked, ["red"] keeps it, while ["red", "blue"] or no entry clears it. The check against
  // undefined ends the cycle, as the repeated render finds nothing to clear.
  if (marked !== undefined && !isEqual(query.refinements?.[filterData.id], [marked])) setMarked(undefined);

  const onPressFilter = (value: string) => {
    // Not awaited, so the filter applies without waiting for the report.
    void plpQuickFilterEngagementAnalyticsEvent(filterData.title, value, routePath);
    setMarked(value);
    applyFilters({ [filterData.id]: [value] });
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {filterData.values.map(({ value, title }) => (
        <Pressable
          key={value}
          role="button"
          aria-label={string(keys.accessibilityLabels.quickFilterRefinement, { value: title })}
          disabled={value === marked}
          onPress={() => onPressFilter(value)}
          style={styles.button}
        >
          <View style={[styles.rule, value === marked && styles.marked]}>
            <BrandText style={styles.title}>{title}</BrandText>
          </View>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The rule keeps its border of 2 in a transparent colour, so that marking a value changes only the
 * colour and moves no title.
 */
const styles = StyleSheet.create({
  row: { minHeight: QUICK_FILTERS_HEIGHT, flexGrow: 0 },
  content: { paddingHorizontal: 8 },
  button: { justifyContent: 'flex-end', paddingHorizontal: 12 },
  rule: { paddingBottom: 6, borderBottomWidth: 2, borderBottomColor: palette.fullTransparent },
  marked: { borderBottomColor: palette.textPrimary },
  title: { fontFamily: fontFamilyDisplay, fontSize: textSize.label, lineHeight: 16, letterSpacing: 0.3 },
});
