/*
 * Provides the payment sheet's card pieces: a plain card, a block of text lines, and a card that
 * unfolds into a radio list. Whether the list is unfolded is the card's own state, while the
 * chosen entry is decided by the caller through `isChosen`.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { systemLook } from '@/platform/simulator/systemLook';

interface Choice {
  title: string;
  detail: string;
  isChosen: boolean;
  onChoose(): void;
}

/**
 * An empty caption or detail is left out entirely, so it takes up no row.
 */
export const Lines = ({ caption, title, detail }: { caption?: string; title: string; detail?: string }) => (
  <View style={styles.lines}>
    {caption ? <Text style={styles.secondary}>{caption}</Text> : null}
    <Text style={styles.title}>{title}</Text>
    {detail ? <Text style={styles.secondary}>{detail}</Text> : null}
  </View>
);

export const Card = ({ children }: { children: ReactNode }) => (
  <View style={[styles.card, styles.row]}>{children}</View>
);

interface ChoiceCardProps {
  caption: string;
  choices: Choice[];
  disabled: boolean;
}

/** Shows the chosen entry, and all of them after a press. */
export function ChoiceCard({ caption, choices, disabled }: ChoiceCardProps) {
  const [isOpen, setOpen] = useState(false);

  if (!isOpen) {
    // The fallback object covers a list with no chosen entry, including an empty one: the card
    // then shows "…" and no detail.
    const { title = '…', detail } = choices.find(({ isChosen }) => isChosen) ?? {};
    return (
      <Pressable
        role="button"
        disabled={disabled}
        style={[styles.card, styles.row]}
        onPress={() => setOpen(true)}
      >
        <Lines caption={caption} title={title} detail={detail} />
        <Text aria-hidden style={styles.chevron}>
          ›
        </Text>
      </Pressable>
    );
  }

  // Entries are keyed by title and detail joined, so two choices in one list must differ in at
  // least one of them.
  return (
    <View role="radiogroup" aria-label={caption} style={styles.card}>
      {choices.map(({ title, detail, isChosen, onChoose }) => (
        <Pressable
          key={title + detail}
          role="radio"
          aria-checked={isChosen}
          disabled={disabled}
          style={styles.row}
          onPress={() => {
            // Folds the list even when the chosen entry is pressed again; `onChoose` still runs
            // then.
            setOpen(false);
            onChoose();
          }}
        >
          <Lines title={title} detail={detail} />
          <View style={[styles.radio, isChosen && styles.chosen]} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The chosen mark has no inner dot: a 6-point border on the 20-point circle leaves an 8-point
 * centre.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: systemLook.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 9 },
  lines: { flex: 1, gap: 1 },
  title: { fontSize: 15, color: systemLook.text },
  secondary: { fontSize: 13, color: systemLook.secondaryText },
  chevron: { fontSize: 24, color: systemLook.secondaryText },
  radio: { width: 20, height: 20, borderRadius: 10, borderWidth: 1, borderColor: systemLook.separator },
  chosen: { borderWidth: 6, borderColor: systemLook.accent },
});
