/*
 * A labelled switch for signing in with biometrics, and the error that goes with it. The switch
 * keeps no state: the parent supplies `value` and has to store what `onValueChange` reports, or
 * the switch falls back to its old position.
 */
import { StyleSheet, Switch, Text, View } from 'react-native';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import type { BiometryType } from '@/foundation/biometrics/biometrics';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const COLORS = {
  trackColor: { false: palette.separatorPrimary, true: palette.buttonPrimary },
  thumbColor: palette.systemBackgroundPrimary,
  // A browser's switch has a colour of its own for the thumb while it is on.
  activeThumbColor: palette.systemBackgroundPrimary,
};

interface BiometricsSwitchProps {
  type: BiometryType;
  value: boolean;
  onValueChange: (value: boolean) => void;
}

export function BiometricsSwitch({ type, value, onValueChange }: BiometricsSwitchProps) {
  // Any type other than `FaceID` gets the Touch ID wording. The label is both drawn and given to
  // the switch, which is why the drawn text is hidden from screen readers: they would otherwise
  // read it twice.
  const label = string(type === 'FaceID' ? keys.biometrics.useFaceID : keys.biometrics.useTouchID);
  return (
    <View style={styles.row}>
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      {/* On phones a switch passes over an `aria-label`. */}
      <Switch accessibilityLabel={label} value={value} onValueChange={onValueChange} {...COLORS} />
    </View>
  );
}

/**
 * Has no condition of its own, so the parent decides when to render it.
 */
export const BiometricsError = () => <TextInputError errorsMessage={string(keys.errors.common)} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10, minHeight: 32 },
  label: {
    fontFamily,
    fontSize: textSize.small,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
});
