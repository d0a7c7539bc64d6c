/*
 * Lays out the account details menu: a row for each section, a block for calling customer service
 * and a sign-out button. The rows come from a constant table and share one press handler, which
 * either navigates or shows a placeholder alert. Calling and signing out leave the navigator alone
 * and go to the phone link and the store.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { toManagePassword, toPersonalDetails, toWallet } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { phoneLink } from '@/foundation/links/phoneLink';
import { fontFamily, fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { linking } from '@/platform/linking/linking';
import { Alert } from '@/qvcomponents/Alert';
import { logout } from '@/state/account/logout';
import { useAppDispatch } from '@/state/hooks';

const texts = keys.accountDetails;

/**
 * Built once when the module loads, so the labels and destinations are fixed from then on and do
 * not follow later changes. An entry without a destination, such as the address book, still gets a
 * row. The label doubles as the React key, so two entries must not share the same text.
 */
const ENTRIES = [
  { text: string(texts.personalDetails), icon: assetsImages.nounProfile, to: toPersonalDetails() },
  { text: string(texts.paymentOptions), icon: assetsImages.cardHolder, to: toWallet() },
  { text: string(texts.addressBook), icon: assetsImages.notebook },
  { text: string(texts.managePassword), icon: assetsImages.lockBlack, to: toManagePassword() },
];

/**
 * A device that cannot open the phone link rejects the call; that is recorded, and the user sees
 * no message.
 */
const callCustomerService = () => linking.openURL(phoneLink(env.app.contactPhone)).catch(recordFailure);

export function AccountDetailsComponent() {
  const navigator = useNavigator();
  const dispatch = useAppDispatch();

  // Each destination is a tuple spread into the arguments of open. The check on it keeps the
  // address book row from spreading undefined, which would throw, and shows the alert instead.
  return (
    <View style={styles.page}>
      {ENTRIES.map(({ text, icon, to }) => (
        <Pressable
          key={text}
          role="button"
          style={styles.entry}
          onPress={() => (to ? navigator.open(...to) : Alert.alert(string(texts.tbd)))}
        >
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <Text style={styles.text}>{text}</Text>
          <Image source={assetsImages.arrowRightBold} resizeMode="contain" style={styles.arrow} />
        </Pressable>
      ))}
      <View style={styles.help}>
        <Text role="heading" style={styles.helpTitle}>
          {string(texts.needHelp)}
        </Text>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(texts.contactUs)}
          handleOnPress={callCustomerService}
        />
      </View>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(texts.signOut)}
        handleOnPress={() => logout(dispatch)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20, paddingBottom: 24 },
  entry: {
    minHeight: 81,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.dividerPrimary,
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontFamily: fontText, fontSize: textSize.lead, color: palette.textPrimary },
  arrow: { width: 14, height: 14 },
  help: { gap: 16, marginVertical: 24, padding: 20, backgroundColor: palette.systemBackgroundTertiary },
  helpTitle: {
    fontFamily,
    fontSize: textSize.body,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
});
