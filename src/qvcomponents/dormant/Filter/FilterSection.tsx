/*
 * Draws one filter as an accordion whose title sums up the chosen values and whose content has a
 * row for each value. It keeps no selection itself: `chosen` comes in, and a press reports the
 * value through `onChoose`. The owner decides whether that adds, removes or replaces.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Accordion, type AccordionProps } from '@/qvcomponents/Accordion/Accordion';
import { SelectableRow, type SelectableRowProps } from '@/qvcomponents/dormant/Selector/SelectableRow';
import { color, padding } from '@/qvcomponents/theme/theme';

interface FilterValue {
  title: string;
  value: string;
}

export interface Filter {
  id: string;
  title: string;
  values?: readonly FilterValue[];
}

export interface FilterSectionOptions {
  renderFilterTitle?: (filter: Filter, chosen: readonly string[]) => ReactNode;
  /**
   * Replaces a row entirely. It must attach `handlePress` itself, and returning null leaves the
   * row empty, with no fallback.
   */
  renderFilterItemValue?: (
    filter: Filter,
    value: FilterValue,
    handlePress: () => void,
    isChosen: boolean,
  ) => ReactNode;
  /**
   * Spread after the row's own props, so a `title`, `selected` or `onPress` given here overrides
   * the built-in one in all rows.
   */
  selectableRowProps?: Partial<SelectableRowProps>;
  accordionProps?: AccordionProps;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
}

interface Props extends FilterSectionOptions {
  filter: Filter;
  chosen: readonly string[];
  onChoose: (value: string) => void;
}

export function FilterSection({ filter, chosen, onChoose, renderFilterItemValue, ...props }: Props) {
  const { values = [] } = filter;
  const isChosen = ({ value }: FilterValue) => chosen.includes(value);

  // Because of `||`, a title renderer that returns null or an empty string falls back to the
  // built-in title. Its summary follows the order of `values`, not of choosing: chosen ['b', 'a']
  // over values a, b reads "A, B" if those are their titles.
  const title = props.renderFilterTitle?.(filter, chosen) || (
    <View style={[styles.titleRow, props.itemStyle]}>
      <Text style={[styles.title, props.itemTextStyle]}>{filter.title}</Text>
      <Text numberOfLines={1} style={styles.summary}>
        {values
          .filter(isChosen)
          .map((value) => value.title)
          .join(', ')}
      </Text>
    </View>
  );

  // `value.value` serves as key and as the mark of being chosen, so it has to be unique within a
  // filter.
  const rows = values.map((value) => {
    const handlePress = () => onChoose(value.value);
    return (
      <Fragment key={value.value}>
        {renderFilterItemValue ? (
          renderFilterItemValue(filter, value, handlePress, isChosen(value))
        ) : (
          <SelectableRow
            title={value.title}
            selected={isChosen(value)}
            onPress={handlePress}
            {...props.selectableRowProps}
          />
        )}
      </Fragment>
    );
  });

  // `accordionProps` comes last and can therefore override even the title and the content.
  return <Accordion title={title} content={rows} {...props.accordionProps} />;
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { fontWeight: 'bold' },
  summary: { flex: 1, marginHorizontal: padding.base, fontSize: 12, textAlign: 'right', color: color.gray },
});
