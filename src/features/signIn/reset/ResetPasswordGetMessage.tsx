/*
 * Thanks the shopper for the request and offers the way back to the sign-in. The link calls
 * `handleBackToSignIn` where a caller gives one, and otherwise opens the sign-in page through the
 * navigator.
 */
import { StyleSheet, View } from 'react-native';
import { TextLink } from '@/components/TextLink/TextLink';
import { SignInAndCreateAccountStyles } from '@/features/signIn/SignInAndCreateAccountStyles';
import { type SignInRouteData, toSignIn } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { BalancedText } from '@/platform/text/BalancedText';

const texts = keys.resetPasswordSection;

export function ResetPasswordGetMessage({ handleBackToSignIn }: { handleBackToSignIn?: () => void }) {
  const navigator = useNavigator();
  // Read here so that it can be handed back to the sign-in page. Without it, whatever the shopper
  // was signing in for would be lost on this detour.
  const data = useRouteData<SignInRouteData>();
  const onBackToSignIn = handleBackToSignIn ?? (() => navigator.open(...toSignIn(data)));

  return (
    <View style={styles.page}>
      <BalancedText role="heading" style={styles.thanks}>
        {string(texts.thanksFor)}
      </BalancedText>
      <BalancedText style={styles.paragraph}>{string(texts.onceYour)}</BalancedText>
      <BalancedText style={styles.paragraph}>{string(texts.theEmail)}</BalancedText>
      <TextLink text={string(texts.returnToSignIn)} onPress={onBackToSignIn} />
    </View>
  );
}

/**
 * The shared paragraph style is spread first, so the centring set after it wins over any alignment
 * it has.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 22, paddingHorizontal: 32, paddingVertical: 48 },
  thanks: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.pageTitle,
    lineHeight: 32,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  paragraph: { ...SignInAndCreateAccountStyles.paragraph, textAlign: 'center' },
});
