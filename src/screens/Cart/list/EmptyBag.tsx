/*
 * Draws the page of a bag without items: a title, a sign-in form if the caller asks for one, and a
 * link that leads to the shop. It keeps no state of its own.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { MicroSignin } from '@/features/signIn/MicroSignin/MicroSignin';
import { toShop } from '@/foundation/destinations/browsing';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { BalancedText } from '@/platform/text/BalancedText';

export function EmptyBag({ showsSignIn }: { showsSignIn: boolean }) {
  const navigator = useNavigator();
  // toShop gives the arguments of open as a list, hence the spread. The destination is worked out
  // at the press, not at render.
  const navigateToShop = () => navigator.open(...toShop());

  // The list shows its own sign-in form only above a filled bag, so the one here never doubles it.
  return (
    <View style={styles.box}>
      <BalancedText style={styles.title}>{string(keys.cart.empty)}</BalancedText>
      {showsSignIn && (
        <MicroSignin
          fromEmptyCart
          pageLocation={PageLocationType.Bag}
          subtitle={string(keys.cart.signinText)}
        />
      )}
      <Pressable role="link" onPress={navigateToShop} style={styles.link}>
        <View style={styles.underline}>
          <BrandText style={styles.linkText}>{string(keys.button.continueShopping)}</BrandText>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The link is at least 48 high to make it easy to hit. The line under the text is the border of an
 * inner view, as a border on the link itself would sit at the bottom of that taller area.
 */
const styles = StyleSheet.create({
  box: {
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 64,
    paddingBottom: 44,
    backgroundColor: palette.systemBackgroundHover,
  },
  title: fontStyle('large', { fontSize: textSize.title, textAlign: 'center' }),
  link: { minHeight: 48, alignSelf: 'center', justifyContent: 'center' },
  underline: { paddingBottom: 4, borderBottomWidth: 1, borderBottomColor: palette.textPrimary },
  linkText: { fontSize: textSize.label, letterSpacing: 1, textTransform: 'uppercase' },
});
