/*
 * Lists items of which one can be chosen. Without `applyButton` a press goes straight to
 * `onChange`, and the mark follows `selectedId` from the owner. With it, a press only changes the
 * held item in local state, and `onChange` waits until `apply` runs, whether from the built-in
 * button or from one the caller draws.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Button } from '@/qvcomponents/Button/Button';
import { tr, trKeys } from '@/qvcomponents/translations';
import { SelectableRow, type SelectableRowProps } from './SelectableRow';

interface SelectableItem {
  id?: string | number;
  title: string;
}

interface SelectableListProps<Item extends SelectableItem> {
  items: readonly Item[];
  selectedId?: Item['id'];
  onChange: (item: Item) => void;
  /** With it, a choice is held until it is applied. */
  applyButton?: boolean | ((apply: () => void, heldItem: Item | undefined) => ReactNode);
  applyButtonText?: string;
  /**
   * Spread last on each row, so a `title`, `selected` or `onPress` in here would replace the
   * list's own on all rows.
   */
  selectableRow?: Partial<SelectableRowProps>;
  style?: StyleProp<ViewStyle>;
  applyButtonStyle?: StyleProp<ViewStyle>;
  applyDisabledStyle?: StyleProp<ViewStyle>;
  applyButtonTextStyle?: StyleProp<TextStyle>;
}

export function SelectableList<Item extends SelectableItem>(props: SelectableListProps<Item>) {
  const { items, selectedId, onChange, applyButton } = props;
  // The initializer runs once, so a later change of `selectedId` does not move the held item.
  // Should two items share an id, the last one is held.
  const [heldItem, setHeldItem] = useState(() =>
    selectedId ? items.findLast(({ id }) => id === selectedId) : undefined,
  );

  // Ids are compared where they exist, so a mark survives a new `items` array; an item without an
  // id is matched by identity and can be marked only while held. With `selectedId` 1 and item 2
  // held, only item 2 is marked. With nothing held, `selectedId` decides.
  const isMarked = (item: Item) => {
    const held = applyButton ? heldItem : undefined;
    return item.id === undefined ? item === held : item.id === (held ? held.id : selectedId);
  };
  // Does nothing until an item is held. The built-in button is only dimmed in that state, not
  // disabled, so this check is what stops the press. The item stays held afterwards, so applying
  // again reports it again.
  const apply = () => {
    if (heldItem) onChange(heldItem);
  };

  return (
    <View style={[styles.list, props.style]}>
      <ScrollView contentContainerStyle={applyButton === true && styles.clearOfButton}>
        {items.map((item, position) => (
          <SelectableRow
            key={item.id ?? position}
            title={item.title}
            selected={isMarked(item)}
            onPress={() => (applyButton ? setHeldItem(item) : onChange(item))}
            {...props.selectableRow}
          />
        ))}
      </ScrollView>
      {typeof applyButton === 'function' && applyButton(apply, heldItem)}
      {applyButton === true && (
        <Button
          title={props.applyButtonText ?? tr.string(trKeys.keldane.button.apply)}
          onPress={apply}
          style={[styles.apply, props.applyButtonStyle, !heldItem && [styles.idle, props.applyDisabledStyle]]}
          titleStyle={[styles.applyText, props.applyButtonTextStyle]}
        />
      )}
    </View>
  );
}

/**
 * The button floats over the list at the bottom, so `clearOfButton` adds 68 below the rows to let
 * the last one scroll out from under it. A caller's own button gets no such space.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, flexShrink: 1 },
  clearOfButton: { paddingBottom: 68 },
  apply: { position: 'absolute', bottom: 15, left: 20, right: 20, zIndex: 1 },
  idle: { opacity: 0.5 },
  applyText: { fontSize: 18, lineHeight: 21, letterSpacing: 1, textAlign: 'center' },
});
