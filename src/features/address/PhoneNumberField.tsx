/*
 * Combines a phone input with a tooltip, both driven by one timed flag. The help icon toggles the
 * flag and the tooltip's close button lowers it.
 */
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { Tooltip } from '@/components/Tooltip/Tooltip';
import { TOOLTIP_AUTO_CLOSE } from '@/foundation/constants/timing';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

/**
 * Stays rendered while hidden, since `show` is handed to `Tooltip` and does not decide whether it
 * is mounted.
 */
function PhoneNumberTooltip({ show, onClose }: { show: boolean; onClose: () => void }) {
  return (
    <Tooltip show={show} positionX="right" positionY="bottom" style={styles.tooltip}>
      <AlertText style={styles.text}>{string(keys.checkout.tooltip)}</AlertText>
      <CloseIconButton
        label={string(keys.accessibilityLabels.closePhoneNumberTooltip)}
        size={10}
        style={styles.close}
        onPress={onClose}
      />
    </Tooltip>
  );
}

/** The phone input of the address forms, with a help icon that says what the number is for. */
export function PhoneNumberField(props: FormTextInputProps) {
  // The flag is given `TOOLTIP_AUTO_CLOSE` as its time, so the tooltip need not be closed by hand.
  const [showsTooltip, setShowsTooltip] = useTimedFlag(TOOLTIP_AUTO_CLOSE);

  // The caller's props are spread last and override the defaults before them: a `maxLength` from
  // outside replaces the 12. An `iconPress` from outside would likewise replace the toggle, and
  // the icon would no longer open the tooltip.
  return (
    <View>
      <FormTextInput
        required
        title={string(keys.inputTitles.phoneNumber)}
        kind="phone"
        maxLength={12}
        keyboardType="numeric"
        textContentType="telephoneNumber"
        autoComplete="tel"
        showHelpIcon
        iconAccessibilityLabel={string(keys.accessibilityLabels.phoneNumberTooltip)}
        iconPress={() => setShowsTooltip(!showsTooltip)}
        {...props}
      />
      <PhoneNumberTooltip show={showsTooltip} onClose={() => setShowsTooltip(false)} />
    </View>
  );
}

/**
 * The close icon is 10 wide with 8 of padding, so it reaches 18 in from the right edge. That fits
 * the 20 of side padding, which keeps it off the text; a larger icon needs more room there.
 */
const styles = StyleSheet.create({
  tooltip: { bottom: '100%', right: 2, width: 240, paddingHorizontal: 20, paddingVertical: 15 },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
  text: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 15, color: palette.textPrimary },
});
