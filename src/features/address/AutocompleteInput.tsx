/*
 * Pairs a text input with a list of suggestions placed over what follows it, with the matched
 * parts of each text in heavier type. The parent stays in charge: it supplies the rows, decides
 * when they may show and receives the pressed one through `onPick`. The other props pass through
 * to the input.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AddressSuggestion } from '@/commerce/address/types';
import { leaveFocusInField } from '@/components/FormTextInput/FieldButtons';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { useFieldGrowth } from '@/components/FormTextInput/useFieldGrowth';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface AutocompleteInputProps extends FormTextInputProps {
  /**
   * Each `globalAddressKey` becomes a React key, so it must be unique within the list. An empty
   * array draws no list at all, not even its border.
   */
  data: AddressSuggestion[];
  /** The list shows only while the field is active. */
  active: boolean;
  onPick: (suggestion: AddressSuggestion) => void;
}

/**
 * Splits the text into plain and highlighted runs. For "12 Main St" with the ranges [0, 2] and [3,
 * 7], the highlighted runs are "12" and "Main", with " " between them and " St" left over for the
 * end.
 */
function SuggestionText({ text, matched }: AddressSuggestion) {
  let cursor = 0;
  const runs = matched.flatMap(([start, end]) => {
    // A range that starts before the previous one ended is dropped, or its characters would show
    // twice. The ranges must therefore come in ascending order.
    if (start < cursor) return [];
    const before = text.slice(cursor, start);
    cursor = end;
    return [
      before,
      <Text key={start} style={styles.match}>
        {text.slice(start, end)}
      </Text>,
    ];
  });

  return (
    <Text numberOfLines={1} style={styles.text}>
      {runs}
      {text.slice(cursor)}
    </Text>
  );
}

/** A text field whose suggestions float over the fields below it, so that the form does not jump. */
export function AutocompleteInput({ data, active, onPick, ...field }: AutocompleteInputProps) {
  // The list hangs from this height less 1, so its top border overlaps the last point of the field
  // instead of doubling the line.
  const { height } = useFieldGrowth();
  const rows = active ? data : [];

  return (
    <View style={styles.frame}>
      <FormTextInput autoCapitalize="none" autoCorrect={false} {...field} />
      {rows.length > 0 && (
        <View style={[styles.list, { top: height - 1 }]}>
          {rows.map((suggestion) => (
            <Pressable
              key={suggestion.globalAddressKey}
              role="button"
              tabIndex={-1}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              {...leaveFocusInField}
              onPress={() => onPick(suggestion)}
            >
              <SuggestionText {...suggestion} />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The frame's `zIndex` lifts the list above the siblings drawn after it; without it, the fields
 * below would cover the suggestions.
 */
const styles = StyleSheet.create({
  frame: { zIndex: 1 },
  list: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderWidth: 1,
    borderColor: palette.bordersPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
    boxShadow: '0 8px 16px rgba(0, 0, 0, 0.12)',
  },
  row: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 11 },
  pressed: { backgroundColor: palette.systemBackgroundSecondary },
  text: { fontFamily: fontText, fontSize: textSize.body, color: palette.textSecondary },
  match: { fontFamily: fontTextMedium, color: palette.textPrimary },
});
