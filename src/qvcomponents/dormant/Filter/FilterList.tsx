/*
 * Shows a scrolling list of filter sections above a row with Reset and Apply. Presses in a section
 * change a selection held here, which flows back down as the chosen values of that section. The
 * owner learns of it through `onApply`, and a selection with new content from the owner overwrites
 * the local one.
 */
import { xor } from 'es-toolkit/array/xor';
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isEqual } from '@/foundation/utils/isEqual';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { PlainButton } from '@/qvcomponents/dormant/PlainButton';
import { tr, trKeys } from '@/qvcomponents/translations';
import { buttonRowStyles } from './buttonRowStyles';
import { type Filter, FilterSection, type FilterSectionOptions } from './FilterSection';

/** The commerce search's category refinement. */
const SINGLE_FILTER_IDS = ['cgid'];

/** By filter id, the chosen values in the order in which they were chosen. */
type Selection = Record<string, readonly string[]>;

interface FilterListProps extends FilterSectionOptions {
  items: readonly Filter[];
  /** The choice to start from. A different one replaces what has been chosen since. */
  selectedItems?: Selection;
  /**
   * A given list replaces the default, so it has to name "cgid" again if that filter is to stay
   * single.
   */
  singleFilterIds?: readonly string[];
  onApply: (selection: Selection) => void;
  onReset: () => void;
  resetText?: string;
  applyText?: string;
  style?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  resetButtonStyle?: StyleProp<ViewStyle>;
  resetButtonTextStyle?: StyleProp<TextStyle>;
  applyButtonStyle?: StyleProp<ViewStyle>;
  applyButtonTextStyle?: StyleProp<TextStyle>;
}

/** Holds the shopper's choice of refinements, and hands it over only on Apply. */
export const FilterList = memo(function FilterList({
  selectedItems,
  singleFilterIds = SINGLE_FILTER_IDS,
  ...props
}: FilterListProps) {
  const [selection, setSelection] = useState(selectedItems ?? {});
  const [givenSelection, setGivenSelection] = useState(selectedItems);
  // Content is compared, not identity, so an owner that passes an equal new object on each
  // rendering does not wipe out the shopper's choices.
  if (!isEqual(selectedItems, givenSelection)) {
    // Setting state during rendering makes React run the component again at once. Recording the
    // given selection makes the next comparison equal, without which this would loop.
    setGivenSelection(selectedItems);
    setSelection(selectedItems ?? {});
  }

  // A single filter takes the new value and keeps it when it is pressed again. For the others
  // `xor` toggles: ['a', 'b'] with 'b' becomes ['a'], and with 'c' becomes ['a', 'b', 'c'].
  // Removing the last value leaves an empty array under the id, which `onApply` also receives.
  const choose = (id: string, value: string) =>
    setSelection((latest) => ({
      ...latest,
      [id]: singleFilterIds.includes(id) ? [value] : xor(latest[id] ?? [], [value]),
    }));

  const reset = () => {
    // Clears to nothing, not back to `selectedItems`. `givenSelection` is untouched, so an
    // unchanged prop does not bring the old choice back.
    setSelection({});
    props.onReset();
  };

  // The translated defaults remain the accessibility labels even where `resetText` or `applyText`
  // changes the visible title.
  const resetLabel = tr.string(trKeys.keldane.filterListDefaults.reset);
  const applyLabel = tr.string(trKeys.keldane.filterListDefaults.apply);

  return (
    <View style={[styles.container, props.style]}>
      <ScrollView>
        {props.items.map((filter) => (
          <FilterSection
            key={filter.id}
            {...props}
            filter={filter}
            chosen={selection[filter.id] ?? []}
            onChoose={(value) => choose(filter.id, value)}
          />
        ))}
      </ScrollView>
      <View style={[buttonRowStyles.row, props.buttonContainerStyle]}>
        <PlainButton
          title={props.resetText ?? resetLabel}
          accessibilityLabel={resetLabel}
          onPress={reset}
          style={[buttonRowStyles.button, props.resetButtonStyle]}
          titleStyle={props.resetButtonTextStyle}
        />
        <PlainButton
          title={props.applyText ?? applyLabel}
          accessibilityLabel={applyLabel}
          onPress={() => props.onApply(selection)}
          style={[buttonRowStyles.button, props.applyButtonStyle]}
          titleStyle={props.applyButtonTextStyle}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ container: { flex: 1 } });
