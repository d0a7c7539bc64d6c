/*
 * Supplies the bar with a Done button for the iOS keyboard. A field and its toolbar are tied by
 * one string, made by `createInputAccessoryNativeID`: the field gives it as `inputAccessoryViewID`
 * and the toolbar as `nativeID`. `DoneBar` is the bar alone, without that tie, for use in other
 * places.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';
import { isIos } from '@/foundation/utils/os';
import { InputAccessoryView } from '@/platform/keyboard/InputAccessoryView';
import { keyboard } from '@/platform/keyboard/keyboard';

const INPUT_ACCESSORY_ID = 'InputAccessoryID';

/**
 * The result is only as unique as the text passed in: `email` always gives
 * `InputAccessoryID_email`, so fields mounted together need something more than their name.
 */
export const createInputAccessoryNativeID = (fieldName: string): string =>
  `${INPUT_ACCESSORY_ID}_${fieldName}`;

interface DoneBarProps {
  text: string;
  /**
   * Read out instead of `text`; the default speaks of the keyboard, so another use should pass its
   * own.
   */
  label?: string;
  onPress: () => void;
}

/** The bar that iOS shows above a keyboard or a wheel. */
export function DoneBar({
  text,
  label = string(keys.accessibilityLabels.keyboardDone),
  onPress,
}: DoneBarProps) {
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label}
        activeOpacity={0.5}
        style={styles.button}
        onPress={() => onPress()}
      >
        <BrandText style={styles.text}>{text}</BrandText>
      </TouchableOpacity>
    </View>
  );
}

interface TextInputAccessoryViewProps {
  nativeId: string;
  /** Replaces dismissing the keyboard. */
  onPressButton?: () => void;
}

/**
 * A handler given here has to dismiss the keyboard itself if it should close.
 */
export function TextInputAccessoryView({
  nativeId,
  onPressButton = keyboard.dismiss,
}: TextInputAccessoryViewProps) {
  if (!isIos) return null;
  return (
    <InputAccessoryView nativeID={nativeId}>
      <DoneBar text={string(keys.CTAButton.done)} onPress={onPressButton} />
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { height: 45, flexDirection: 'row', justifyContent: 'flex-end', backgroundColor: '#F7F7F7' },
  button: { justifyContent: 'center', paddingHorizontal: 16 },
  text: {
    fontFamily: fontTextMedium,
    fontSize: textSize.base,
    lineHeight: 16,
    letterSpacing: 0.22,
    color: '#3478F6',
  },
});
