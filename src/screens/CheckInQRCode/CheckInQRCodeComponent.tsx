/*
 * Shows one of two pages, depending on the account it is given. Without one, a note and a button
 * lead to the sign-in modal, which is told the current route. With one, the name stands above a QR
 * code whose JSON carries the customer id and no other account data.
 */
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet, Text, View } from 'react-native';
import type { CustomerAccount } from '@/commerce/records/customer';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { storeStyles } from '@/features/stores/storeStyles';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { BalancedText } from '@/platform/text/BalancedText';
import { QRCode } from './QRCode';

/**
 * Leaves room for the page's padding of 40 on both sides and stops growing at 310: a width of 375
 * gives 295, one of 430 gives 310 instead of 350.
 */
const CODE_SIZE = Math.min(SCREEN_WIDTH - 80, 310);

const texts = keys.account.inStore;

/** The member's personal code, which a store's staff scan. */
export function CheckInQRCodeComponent({ account }: { account: CustomerAccount | null }) {
  const openSignIn = useOpenSignInModal({ currentScreenRoutePath: useRoutePath() });

  if (!account) {
    return (
      <View style={[styles.page, styles.guestPage]}>
        <BalancedText style={[storeStyles.text, styles.note]}>{string(texts.noAccount)}</BalancedText>
        <CTAButton text={string(keys.signInSection.signIn)} handleOnPress={() => openSignIn()} />
      </View>
    );
  }

  // Empty names are dropped before joining, so a member with only a first name gets no trailing
  // space.
  return (
    <View style={[styles.page, styles.memberPage]}>
      <Text role="heading" style={[storeStyles.largeTitle, storeStyles.centred]}>
        {compact([account.firstName, account.lastName]).join(' ')}
      </Text>
      <BalancedText style={[storeStyles.text, styles.note]}>{string(texts.checkInNote)}</BalancedText>
      <QRCode
        value={JSON.stringify({ userId: account.customerId })}
        size={CODE_SIZE}
        label={string(texts.codeButtonTitle)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 20, padding: 40 },
  guestPage: { justifyContent: 'center' },
  memberPage: { alignItems: 'center' },
  note: { fontSize: textSize.lead, lineHeight: 22, textAlign: 'center' },
});
