/*
 * Draws the choices as a radio group in a virtualized list and, once after mounting, scrolls to
 * the selected one. Fixed row heights let the list work out any position without measuring, which
 * that first scroll relies on. The selection is read from the properties, and presses go to
 * handlers made by the owner.
 */
import { useEffect, useRef } from 'react';
import {
  type FlatList as List,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';
import { FlatList } from '@/platform/scroll/FlatList';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { SelectorStyles as styles } from './SelectorStyles';

/** The list scrolls no further than leaves this many rows in view. */
const LAST_ROWS = 3;

export interface SelectorItem {
  label: string;
  /** Unique within its list. */
  value: string;
  disabled?: boolean;
}

export interface SelectorListProps {
  items: readonly SelectorItem[];
  selectedValue?: string;
  /** Called for each row as it is drawn, and gives that row's press handler. */
  onSelectChange: (value: string) => () => void;
  /**
   * Sets the height of the rows and also the offsets in `getItemLayout`. A height given through
   * `itemStyle` would change only the rows, and scrolling would land in the wrong place.
   */
  itemHeight?: number;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  disabledItemStyle?: StyleProp<ViewStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  selectedItemTextStyle?: StyleProp<TextStyle>;
}

export function SelectorList({ items, selectedValue, itemHeight = 50, ...props }: SelectorListProps) {
  const list = useRef<List<SelectorItem>>(null);

  // The index is capped so that the last rows fill the view: with 10 items, choice 8 scrolls to 7,
  // while choice 2 scrolls to 2. No match gives -1, and fewer than three items give a negative
  // cap, so neither scrolls.
  const scrollToChosen = useEffectEvent(() => {
    const chosen = items.findIndex(({ value }) => value === selectedValue);
    const index = Math.min(chosen, items.length - LAST_ROWS);
    if (index >= 0) list.current?.scrollToIndex({ index, animated: true });
  });

  // Waits one frame so that the list is laid out before it is told to scroll, and cancels if it
  // unmounts first. The empty dependency list means that a later change of `selectedValue` does
  // not scroll.
  useEffect(() => {
    const frame = requestAnimationFrame(() => scrollToChosen());
    return () => cancelAnimationFrame(frame);
  }, []);

  // Later styles win, so the caller's `itemStyle` can override the height, the selected look comes
  // over that, and the disabled look comes last. `onSelectChange` is called here during the
  // render, and its result becomes the press handler.
  const renderRow = ({ item: { label, value, disabled } }: { item: SelectorItem }) => {
    const checked = value === selectedValue;
    return (
      <TouchableHighlight
        accessibilityRole="radio"
        accessibilityState={{ checked }}
        aria-checked={checked}
        disabled={disabled}
        underlayColor="#D0D0D0"
        onPress={props.onSelectChange(value)}
        style={[
          styles.item,
          { height: itemHeight },
          props.itemStyle,
          checked && [styles.selectedItem, props.selectedItemStyle],
          disabled && [styles.disabledItem, props.disabledItemStyle],
        ]}
      >
        <Text
          style={[
            styles.itemText,
            props.itemTextStyle,
            checked && [styles.selectedItemText, props.selectedItemTextStyle],
          ]}
        >
          {label}
        </Text>
      </TouchableHighlight>
    );
  };

  // With the default height, row 7 lies at 350. Knowing this lets `scrollToIndex` reach rows that
  // have not been drawn yet. Values serve as keys, so a duplicate would clash.
  return (
    <View role="radiogroup" style={styles.itemsContainer}>
      <FlatList
        ref={list}
        data={items}
        keyExtractor={({ value }) => value}
        getItemLayout={(_items, index) => ({ index, length: itemHeight, offset: itemHeight * index })}
        renderItem={renderRow}
      />
    </View>
  );
}
