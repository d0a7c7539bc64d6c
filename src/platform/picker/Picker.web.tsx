/*
 * Draws the system's picker in a browser: a snapping wheel for iOS, and for Android a field that
 * opens a list in a dialog. Neither keeps the choice itself. Both derive the selected row from the
 * props, report a different one through `onValueChange`, and show it once the parent passes the
 * new value back.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollView as BaseScrollView, Pressable, StyleSheet, Text, View } from 'react-native';
import { os } from '@/platform/device/device';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { SystemDialog } from '@/platform/simulator/SystemDialog';
import { systemLook } from '@/platform/simulator/systemLook';
import type { PickerProps } from './types';

const ROW_HEIGHT = 36;
/**
 * Six rows of 36, of which the selected one sits in the middle.
 */
const WHEEL_HEIGHT = 216;
/**
 * (216 - 36) / 2 = 90. It serves as the band's top and as the padding at both ends of the drum, so
 * that the first and last rows can reach the band and row n lies in it at a scroll offset of n *
 * 36.
 */
const ABOVE_SELECTION = (WHEEL_HEIGHT - ROW_HEIGHT) / 2;

/** Like the system's pickers, these show the first item while the value is none of theirs. */
const selectedIndex = ({ items, selectedValue }: PickerProps) =>
  Math.max(
    0,
    items.findIndex(({ value }) => value === selectedValue),
  );

function WheelPicker(props: PickerProps) {
  const { label, items, onValueChange, style } = props;
  const wheel = useRef<BaseScrollView>(null);
  const selected = selectedIndex(props);

  // Turns the wheel to the selected row on mounting and whenever the parent's value moves it,
  // without animation. After a turn by hand the wheel already rests there.
  useEffect(() => wheel.current?.scrollTo({ y: selected * ROW_HEIGHT, animated: false }), [selected]);

  // Takes the row where the wheel came to rest or the one that was pressed. An offset of 75 gives
  // 75 / 36 = 2.08, so row 2.
  const turnTo = (index: number) => {
    const item = items[index];
    // An index outside the list finds no item and is ignored. The row already selected is not
    // reported, as when the wheel comes to rest where it began.
    if (item && index !== selected) onValueChange(item.value);
  };

  return (
    <View style={[styles.wheel, style]}>
      <View style={styles.selectionBand} />
      <ScrollView
        ref={wheel}
        role="radiogroup"
        aria-label={label}
        snapToInterval={ROW_HEIGHT}
        style={styles.drum}
        contentContainerStyle={styles.drumContent}
        onMomentumScrollEnd={({ nativeEvent }) =>
          turnTo(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT))
        }
      >
        {items.map((item, index) => (
          <Pressable
            key={item.value}
            role="radio"
            aria-checked={index === selected}
            style={styles.wheelRow}
            onPress={() => turnTo(index)}
          >
            <Text style={index === selected ? styles.selectedText : styles.wheelText}>{item.label}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The field shows the selected label, and nothing if the list is empty. The dialog is mounted only
 * while open; dismissing it leaves the value alone.
 */
function DialogPicker(props: PickerProps) {
  const { label, items, onValueChange, style } = props;
  const [isOpen, setOpen] = useState(false);
  const selected = selectedIndex(props);

  // Closes the dialog in either case, but tells the parent only of a value other than the one
  // shown.
  const choose = (value: string) => {
    setOpen(false);
    if (value !== items[selected]?.value) onValueChange(value);
  };

  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        style={[styles.listRow, style]}
        onPress={() => setOpen(true)}
      >
        <Text style={styles.listText}>{items[selected]?.label}</Text>
      </Pressable>
      {isOpen && (
        <SystemDialog label={label} placement="center" onDismiss={() => setOpen(false)}>
          <ScrollView role="radiogroup" aria-label={label} style={styles.list}>
            {items.map((item, index) => (
              <Pressable
                key={item.value}
                role="radio"
                aria-checked={index === selected}
                style={styles.listRow}
                onPress={() => choose(item.value)}
              >
                <Text style={styles.listText}>{item.label}</Text>
              </Pressable>
            ))}
          </ScrollView>
        </SystemDialog>
      )}
    </>
  );
}

/**
 * Settled once, when the module loads, so a picker never changes its kind while mounted.
 */
export const Picker = os === 'ios' ? WheelPicker : DialogPicker;

const styles = StyleSheet.create({
  wheel: { height: WHEEL_HEIGHT },
  selectionBand: {
    position: 'absolute',
    top: ABOVE_SELECTION,
    left: 8,
    right: 8,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: '#7676801F',
  },
  drum: { maxHeight: WHEEL_HEIGHT },
  drumContent: { paddingVertical: ABOVE_SELECTION },
  wheelRow: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  wheelText: { fontSize: 19, color: systemLook.secondaryText },
  selectedText: { fontSize: 22, color: systemLook.text },
  list: { width: 312, marginVertical: 16 },
  listRow: { minHeight: 48, paddingHorizontal: 24, justifyContent: 'center' },
  listText: { fontSize: 16, color: systemLook.text },
});
