/*
 * Shows the employee terms with a button to agree and one to decline. The route's data goes
 * straight to `useEmployeeAgreement`, which completes the sign-in on agreement and reports back
 * whether it is busy or has failed. Declining bypasses that hook and just leaves the screen, so no
 * account is entered.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { SignInAndCreateAccountStyles } from '@/features/signIn/SignInAndCreateAccountStyles';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { Notification } from '@/foundation/toast/Notification';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { BalancedText } from '@/platform/text/BalancedText';
import { useEmployeeAgreement } from './useEmployeeAgreement';

const terms = keys.employeeSignIn;
/**
 * Holds translation keys, which are turned into text during rendering, in the order of the list on
 * the screen. The text also serves as the React key, so two entries must not translate to the same
 * words.
 */
const DISCOUNTS = [terms.list1, terms.list2, terms.list3, terms.list4, terms.list5];
/**
 * Serves as the base of the texts below. Styles after it override it: `note`, for one, replaces
 * its line height of 21 with 18.
 */
const { paragraph } = SignInAndCreateAccountStyles;

/**
 * The route's data is partial because the terms can be opened without a sign-in behind them;
 * `agree` then raises the error instead of signing in.
 */
interface EmployeeSignInComponentProps extends Partial<EmployeeSignInRouteData> {
  /**
   * Replaces the navigator's `pop` altogether, so a caller that passes it has to take the shopper
   * off the terms itself.
   */
  overridePressNoThanks?: () => void;
}

export function EmployeeSignInComponent({ overridePressNoThanks, ...data }: EmployeeSignInComponentProps) {
  const navigator = useNavigator();
  // `isBusy` also locks the decline button below, so the shopper cannot leave through it while the
  // account is being entered.
  const { agree, isBusy, hasError } = useEmployeeAgreement(data);
  const onPressNoThanks = overridePressNoThanks ?? navigator.pop;

  // The buttons stand outside the scroll view and stay in sight however long the terms are.
  // `tabIndex` lets a keyboard user focus the terms to scroll them.
  return (
    <View style={styles.page}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.terms}>
        <BalancedText role="heading" style={styles.title}>
          {string(terms.title)}
        </BalancedText>
        <BalancedText style={[paragraph, styles.subtitle]}>{string(terms.subtitle)}</BalancedText>
        <View style={styles.discounts}>
          {DISCOUNTS.map((key) => string(key)).map((discount) => (
            <View key={discount} style={styles.discount}>
              <View style={styles.bullet} />
              <Text style={[paragraph, styles.discountText]}>{discount}</Text>
            </View>
          ))}
        </View>
        <Text style={[paragraph, styles.note]}>{string(terms.paragraph1)}</Text>
        <Text style={[paragraph, styles.note]}>{string(terms.paragraph2)}</Text>
      </ScrollView>
      <View style={styles.buttons}>
        <CTAButton text={string(terms.iAgree)} loading={isBusy} handleOnPress={agree} />
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(terms.noThanks)}
          disabled={isBusy}
          handleOnPress={onPressNoThanks}
        />
      </View>
      {hasError ? (
        <Notification type="error" containerStyle={styles.notice}>
          {string(keys.errors.common)}
        </Notification>
      ) : null}
    </View>
  );
}

/**
 * The bullet is centred on the first line of its text: 8 of margin plus half its height of 5 gives
 * 10.5, half the paragraph's line height of 21. `discountText` needs `flex` to wrap beside the
 * bullet, and `notice` is absolute so that an error lies over the terms without pushing them down.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  terms: { gap: 14, padding: 20, paddingTop: 32 },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.pageTitle,
    lineHeight: 32,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
  subtitle: { fontFamily: fontTextMedium, textAlign: 'center' },
  discounts: {
    gap: 12,
    marginVertical: 8,
    paddingVertical: 22,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.dividerPrimary,
  },
  discount: { flexDirection: 'row', gap: 12 },
  bullet: { width: 5, height: 5, marginTop: 8, borderRadius: 3, backgroundColor: palette.textTertiary },
  discountText: { flex: 1 },
  note: { fontSize: textSize.label, lineHeight: 18, color: palette.textSecondary },
  buttons: { gap: 12, padding: 20, paddingTop: 12 },
  notice: { position: 'absolute', top: 0, paddingTop: 20 },
});
