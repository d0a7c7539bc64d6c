/*
 * Holds the small building blocks that the menu's views share: pressable rows, bar buttons, a JSON
 * printout and the page around them. They keep no state and draw on one style sheet, in which
 * later entries of a style array override earlier ones.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from '@/platform/safeArea/safeArea';

/**
 * The handler may return anything, a promise included, but nobody awaits it. One that can reject
 * must catch its own error.
 */
type PressProps = PropsWithChildren<{ onPress: () => unknown }>;

export function TouchableRow({ onPress, children }: PressProps) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.light]}>
      <Text style={styles.text}>{children}</Text>
    </Pressable>
  );
}

/** A row of `BarButton`s of equal width. */
export const ButtonBar = ({ children }: PropsWithChildren) => <View style={styles.bar}>{children}</View>;

/**
 * Without `dark` the button is light. `flex: 1` in its style gives buttons in one bar equal
 * widths.
 */
export function BarButton({ dark, onPress, children }: PressProps & { dark?: boolean }) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.button, dark ? styles.dark : styles.light]}>
      <Text style={[styles.text, styles.centred, dark && styles.onDark]}>{children}</Text>
    </Pressable>
  );
}

/**
 * Indents by two spaces. For undefined, `JSON.stringify` gives undefined and the text is empty.
 */
export const JsonText = ({ value }: { value: unknown }) => (
  <Text selectable style={styles.json}>
    {JSON.stringify(value, null, 2)}
  </Text>
);

/** A white page that scrolls above a bar of buttons. */
export function Page({ buttons, children }: PropsWithChildren<{ buttons: ReactNode }>) {
  // Only the children scroll; the buttons sit outside the `ScrollView` and stay in reach.
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView tabIndex={0}>{children}</ScrollView>
      <ButtonBar>{buttons}</ButtonBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  row: { paddingVertical: 15, paddingHorizontal: 10, borderBottomWidth: 1, borderBottomColor: '#eee' },
  bar: { flexDirection: 'row' },
  button: { flex: 1, height: 50, justifyContent: 'center' },
  light: { backgroundColor: '#eee' },
  dark: { backgroundColor: '#555' },
  text: { color: '#333' },
  centred: { textAlign: 'center' },
  onDark: { color: 'white' },
  json: { paddingVertical: 20, paddingHorizontal: 10, fontSize: 12, color: '#333' },
});
