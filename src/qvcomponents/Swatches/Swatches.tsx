/*
 * Shows a list of swatches, optionally cut short until expanded, with a label and a more/less
 * toggle if wanted. The selection is held here as index, value and name: a matching default sets
 * it, and a press replaces it and then notifies the caller. A swatch is selected when its index
 * equals the held one, so two items with the same value stay distinct.
 */
import { attempt } from 'es-toolkit/util/attempt';
import { type ReactNode, useState } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Swatch, type SwatchItem, type SwatchProps, type SwatchStyles } from './Swatch';
import { SwatchesStyles as styles } from './SwatchesStyles';

export interface SwatchesProps extends SwatchStyles {
  items: SwatchItem[];
  defaultValue?: string;
  label?: boolean;
  title?: string;
  /** How many swatches show until the list is expanded. */
  maxSwatches?: number;
  separateMoreButton?: boolean;
  disabled?: boolean;
  onChangeSwatch?: (value: string) => void;
  onColorPress?: (swatch: SwatchProps) => void;
  /** Replaces expanding the list. */
  onClickPlus?: () => void;
  renderSwatch?: (swatch: SwatchProps) => ReactNode;
  renderLabel?: (selected: { value: string; name: string }) => ReactNode;
  renderMoreLess?: (showMore: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
  showingLessStyle?: StyleProp<ViewStyle>;
  showingMoreStyle?: StyleProp<ViewStyle>;
  moreLessStyle?: StyleProp<ViewStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  labelTitleStyle?: StyleProp<TextStyle>;
  labelValueStyle?: StyleProp<TextStyle>;
}

const selectionOf = (index: number, { value = '', name = '' }: SwatchItem = {}) => ({ index, value, name });

/**
 * The first item with the default's value wins. Undefined means there is no default or no match,
 * which leaves the fallback to the caller.
 */
function getSelectedSwatch(items: SwatchItem[], defaultValue?: string) {
  const index = defaultValue ? items.findIndex((item) => item.value === defaultValue) : -1;
  return index < 0 ? undefined : selectionOf(index, items[index]);
}

/** The shopper's pick stands until the items or the default change and the default is among them. */
function useSelection(items: SwatchItem[], defaultValue?: string) {
  const [selected, setSelected] = useState(() => getSelectedSwatch(items, defaultValue) ?? selectionOf(-1));
  const [seen, setSeen] = useState({ items, defaultValue });
  // Setting state during render makes React run the component again before it draws the children,
  // so a new default shows at once. Recording what was seen ends the repeat. Items are compared by
  // reference: a new array with equal contents counts as a change.
  if (seen.items !== items || seen.defaultValue !== defaultValue) {
    setSeen({ items, defaultValue });
    setSelected(getSelectedSwatch(items, defaultValue) ?? selected);
  }
  return [selected, setSelected] as const;
}

export function Swatches({
  items,
  defaultValue,
  label,
  title = 'Selected',
  maxSwatches = 0,
  separateMoreButton,
  disabled,
  onChangeSwatch,
  onColorPress,
  onClickPlus,
  renderSwatch,
  renderLabel,
  renderMoreLess,
  style,
  showingLessStyle,
  showingMoreStyle,
  moreLessStyle,
  labelContainerStyle,
  labelTitleStyle,
  labelValueStyle,
  ...swatchStyles
}: SwatchesProps) {
  const [selected, setSelected] = useSelection(items, defaultValue);
  const [shouldShowMoreLess] = useState(maxSwatches > 0 && maxSwatches < items.length);
  const [showMore, setShowMore] = useState(false);
  // With maxSwatches 3 and 8 items, indexes 0 to 2 show at first. Slicing from the start keeps
  // each index equal to the place in items. A maxSwatches of 0 means no limit.
  const shown = (shouldShowMoreLess && !showMore ? items.slice(0, maxSwatches) : items).map(
    (item, index) => ({ index, ...item }),
  );

  const onSelect = (swatch: SwatchProps) => {
    setSelected(selectionOf(swatch.index, swatch));
    // The selection is already set, and attempt catches what a callback throws, so a failing
    // onColorPress doesn't keep onChangeSwatch from running.
    attempt(() => onColorPress?.(swatch));
    attempt(() => onChangeSwatch?.(swatch.value ?? ''));
  };

  const labelRow = renderLabel ? (
    renderLabel({ value: selected.value, name: selected.name })
  ) : (
    <View style={[styles.labelContainer, labelContainerStyle]}>
      <Text style={[styles.labelTitle, labelTitleStyle]}>{title}: </Text>
      <Text style={labelValueStyle}>{selected.name}</Text>
    </View>
  );

  // With onClickPlus set, showMore stays false, so the default sign stays '+'.
  const moreLess = shouldShowMoreLess && (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Toggle More/Less Swatches"
      aria-expanded={showMore}
      activeOpacity={0.8}
      onPress={onClickPlus ?? (() => setShowMore(!showMore))}
      style={moreLessStyle}
    >
      {renderMoreLess ? (
        renderMoreLess(showMore)
      ) : (
        <Text style={[styles.textItem, swatchStyles.textStyle]}>{showMore ? '-' : '+'}</Text>
      )}
    </TouchableOpacity>
  );

  // The item is spread last, so its own fields override the shared styles and flags. An explicit
  // false in available disables a swatch; a missing value doesn't.
  return (
    <View>
      {label && labelRow}
      <View style={[styles.container, showMore ? showingMoreStyle : showingLessStyle, style]}>
        {shown.map((item) => (
          <Swatch
            key={item.index}
            {...swatchStyles}
            selected={item.index === selected.index}
            disabled={disabled || item.available === false}
            onSelect={onSelect}
            render={renderSwatch}
            {...item}
          />
        ))}
        {!separateMoreButton && moreLess}
      </View>
      {separateMoreButton && moreLess}
    </View>
  );
}
