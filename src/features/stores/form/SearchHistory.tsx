/*
 * Lists earlier addresses in a small scrolling box by the address field and reports the one that
 * is pressed. It keeps no state: the form decides when it is mounted and what a press does. On
 * Android the box takes part in the layout, and elsewhere it floats below the field at the field's
 * current height.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { leaveFocusInField } from '@/components/FormTextInput/FieldButtons';
import { useFieldGrowth } from '@/components/FormTextInput/useFieldGrowth';
import { storeStyles } from '@/features/stores/storeStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { isAndroid } from '@/foundation/utils/os';
import { ScrollView } from '@/platform/scroll/ScrollView';

interface Props {
  history: string[];
  /**
   * Compared exactly with each entry to highlight the one that is already in the field; it does
   * not filter the list.
   */
  typed: string;
  onPress: (address: string) => void;
}

/** The earlier searches, hanging from the address field. */
export function SearchHistory({ history, typed, onPress }: Props) {
  const { height } = useFieldGrowth();
  // With "handled" a tap reaches a row while the keyboard is up; by default the first tap would
  // only put the keyboard away. The addresses serve as keys and so must be unique, which remember
  // sees to by not adding one twice.
  return (
    <ScrollView
      nestedScrollEnabled
      scrollsToTop={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.box, isAndroid ? styles.inLayout : [styles.floating, { top: height }]]}
    >
      {history.map((address) => (
        <Pressable
          key={address}
          role="button"
          aria-label={string(keys.accessibilityLabels.storeZipCodeSuggestion, { value: address })}
          {...leaveFocusInField}
          onPress={() => onPress(address)}
          style={[styles.row, address === typed && styles.highlighted]}
        >
          <Text numberOfLines={1} style={storeStyles.text}>
            {address}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * On Android the negative margin cancels the minimum height. One row with its borders needs 47, is
 * raised to 75 and so takes no extra room; a taller box adds only what goes beyond 75.
 */
const styles = StyleSheet.create({
  box: {
    width: 200,
    maxHeight: 225,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  floating: { position: 'absolute' },
  // Android does not scroll a list that hangs out of its parent.
  inLayout: { minHeight: 75, marginTop: -75 },
  row: { minHeight: 45, justifyContent: 'center', paddingHorizontal: 11 },
  highlighted: { backgroundColor: palette.systemBackgroundSecondary },
});
