/*
 * Shows the sorting options as a row of radio pills, with a default entry in front of the ones
 * passed in. A press is reported to analytics and then handed to the parent, and the selected pill
 * moves only when the parent passes the new id back. As the pills are laid out, a hook brings the
 * one selected at opening into view.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { plpSortEngagementAnalyticsEvent } from '@/analytics/events/listing';
import type { SortingOption } from '@/commerce/records/listing';
import { OptionPillButton } from '@/components/OptionPills/OptionPillButton';
import {
  OptionPillButtonContainer,
  type OptionPillButtonContainerRef,
} from '@/components/OptionPills/OptionPillButtonContainer';
import { SwatchTitle } from '@/components/OptionPills/SwatchTitle';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';

/**
 * Stands in for "no sort" inside this component. A missing selection becomes this id on the way
 * in, and handlePressPill turns it back into undefined on the way out, so it is not sent to the
 * parent.
 */
const DEFAULT_SORTING_OPTION_ID = 'default';
const DEFAULT_SORTING_OPTION_TITLE = 'Default';
const ROW_INSET = 20;

const getSortingOptionsList = (options: SortingOption[]) => [
  { id: DEFAULT_SORTING_OPTION_ID, title: DEFAULT_SORTING_OPTION_TITLE },
  ...options,
];

/** Scrolls the row, once, to the sort that the modal opened with. */
function useSortingOptionAnimation(selectedId: string) {
  const optionsScrollViewRef = useRef<OptionPillButtonContainerRef>(null);
  // Starts as done for the default, whose pill is the first in the row and needs no scroll.
  const isDone = useRef(selectedId === DEFAULT_SORTING_OPTION_ID);

  // Takes the id first, as a layout event does not say which option it belongs to.
  const onLayoutSortingOption = (id: string) => (event: LayoutChangeEvent) => {
    if (isDone.current || id !== selectedId) return;
    // Set before the position is looked at, so neither a later layout of this pill nor a pick of
    // another one moves the row again.
    isDone.current = true;
    const { x } = event.nativeEvent.layout;
    // A pill at x 180 scrolls the row to 160, which leaves 20 of space before it. At x 0 the pill
    // already starts the row, so nothing moves.
    if (x)
      optionsScrollViewRef.current?.scrollViewRef.current?.scrollTo({ x: x - ROW_INSET, animated: false });
  };

  return { onLayoutSortingOption, optionsScrollViewRef };
}

interface SortByGroupProps {
  activatedRoutePath?: string;
  selectedSortingOptionId?: string;
  sortingOptions: SortingOption[];
  /** Called with nothing for the default order. */
  updateSortingOption: (sortBy: string | undefined) => void;
}

export function SortByGroup({
  activatedRoutePath,
  selectedSortingOptionId = DEFAULT_SORTING_OPTION_ID,
  sortingOptions,
  updateSortingOption,
}: SortByGroupProps) {
  const { onLayoutSortingOption, optionsScrollViewRef } = useSortingOptionAnimation(selectedSortingOptionId);

  const handlePressPill = (id: string) => {
    void plpSortEngagementAnalyticsEvent(id, activatedRoutePath);
    updateSortingOption(id === DEFAULT_SORTING_OPTION_ID ? undefined : id);
  };

  return (
    <View style={styles.group}>
      <SwatchTitle title={string(keys.filtersModal.sortBy)} />
      <OptionPillButtonContainer ref={optionsScrollViewRef}>
        {getSortingOptionsList(sortingOptions).map(({ id, title }) => (
          <OptionPillButton
            key={id}
            value={id}
            title={title}
            isSelected={id === selectedSortingOptionId}
            isDisabled={id === selectedSortingOptionId}
            accessibilityRole="radio"
            accessibilityLabel={string(keys.accessibilityLabels.sortByRefinement, { value: title })}
            handlePressPill={handlePressPill}
            onLayoutPill={onLayoutSortingOption(id)}
          />
        ))}
      </OptionPillButtonContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 6, paddingVertical: 30, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
});
