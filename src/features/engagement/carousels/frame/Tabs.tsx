/*
 * Shows the labels of a carousel's slides as tabs and marks the one whose slide is current. A
 * label's place in the list is its slide's index, so the list has to keep gaps for slides without
 * a label. Tabs drops those gaps only after noting the index, which it then hands to `goToSlide`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useCarouselContext } from './CarouselContext';

type Label = string | undefined;

/**
 * Gives one entry per item, undefined included. An empty `tabValue` gives way to `paginationTag`.
 */
export const extractTabValues = (items: readonly { tabValue?: string; paginationTag?: string }[]): Label[] =>
  items.map(({ tabValue, paginationTag }) => tabValue || paginationTag);

/** A row of labels, each of which leads to its slide. */
export function Tabs({ tabs, goToSlide }: { tabs: Label[]; goToSlide?: (index: number) => void }) {
  const { currentItem, headerColor } = useCarouselContext();
  // Filtering first and counting afterwards would lead to the wrong slides: ['A', undefined, 'C']
  // has to give slides 0 and 2, not 0 and 1.
  const labelled = tabs.flatMap((label, slide) => (label ? [{ label, slide }] : []));
  if (labelled.length === 0) return null;

  return (
    <View role="tablist" style={styles.row}>
      {labelled.map(({ label, slide }) => {
        // `currentItem` counts from 1 and `slide` from 0. While a slide without a label is
        // current, no tab is selected.
        const isCurrent = slide === currentItem - 1;
        return (
          <Pressable
            key={slide}
            role="tab"
            aria-label={label}
            aria-selected={isCurrent}
            hitSlop={HIT_SLOP}
            onPress={() => goToSlide?.(slide)}
            style={styles.tab}
          >
            <Text
              style={[
                styles.label,
                isCurrent && styles.current,
                { color: headerColor || palette.textPrimary },
              ]}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 6 },
  tab: { padding: 10 },
  label: { fontFamily: fontText, fontSize: textSize.label, fontWeight: '400' },
  current: { fontFamily: fontTextMedium, fontWeight: '500' },
});
