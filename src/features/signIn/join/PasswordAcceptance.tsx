/*
 * Lists the rules for a new password and puts a checkmark beside those that the current one meets.
 * The rows and the verdict offered through the ref both come from passwordRules, so they agree. It
 * holds no state: the parent passes the password in and decides through showError when unmet rules
 * change colour.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isPasswordAccepted, passwordRules } from './passwordRules';

/**
 * What a parent reads through the ref, in place of a native view.
 */
interface PasswordAcceptanceHandle {
  isAccepted: boolean;
}

interface PasswordAcceptanceProps {
  ref?: Ref<PasswordAcceptanceHandle>;
  password: string;
  /** Draws the unmet rules in the error colour. */
  showError?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The checklist that ticks off the rules of a new password as it is typed. */
export function PasswordAcceptance({ ref, password, showError, containerStyles }: PasswordAcceptanceProps) {
  // Rebuilt when the password changes, so a read after a render gives the verdict on the password
  // just drawn.
  useImperativeHandle(ref, () => ({ isAccepted: isPasswordAccepted(password) }), [password]);

  return (
    <View style={[styles.list, containerStyles]}>
      {passwordRules.map((rule) => {
        const text = string(rule.text);
        // With showError, a met rule keeps its own colour. For "abc" the lowercase row is met, and
        // the other four turn to the error colour.
        const isMet = rule.isMet(password);
        // The text is also the key, so two rules must not share their wording. The row is
        // announced as a disabled checkbox because its state follows the password and can't be
        // pressed.
        return (
          <View key={text} accessible role="checkbox" aria-checked={isMet} aria-disabled style={styles.row}>
            <View style={styles.iconBox}>
              {isMet ? (
                <Image
                  source={assetsImages.passwordCheckmark}
                  resizeMode="contain"
                  style={styles.icon}
                  aria-hidden
                />
              ) : null}
            </View>
            <Text style={[styles.text, isMet && styles.met, showError && !isMet && styles.error]}>
              {text}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  iconBox: { width: 17, height: 17, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 12, height: 12 },
  text: { fontFamily: fontText, fontSize: textSize.label, lineHeight: 17, color: palette.textSecondary },
  met: { color: palette.textPrimary },
  error: { color: palette.textError },
});
