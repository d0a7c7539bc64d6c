/*
 * Draws the top of the confirmation from the order, with the signed-in account filling in what the
 * order lacks. The name and the e-mail are chosen in opposite ways: the account's first name goes
 * before the order's name, but the order's e-mail goes before the account's. A note about the
 * pick-up appears when a shipment of the order is one.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PlacedOrder } from '@/commerce/records/order';
import { HeaderComponent } from '@/features/shell/TopBar/HeaderComponent';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium, workSans } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import { useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { checkIfHasBopis, getNameToThank } from './orderFacts';

const texts = keys.orderReviewComponent;

/** The top of the confirmation: the thanks, where the e-mail went, and the order number. */
export function OrderThanks({ order, onBack }: { order: PlacedOrder; onBack: () => void }) {
  // This is undefined for a guest. The name then comes from the order, where "Ada Byron" gives
  // "Ada", or becomes "Customer" when the order has no name or is billed to the store.
  const firstName = useAppSelector((state) => getAccount(state)?.firstName);
  // The order's own comes first: a guest may join here with another address.
  const accountEmail = useAppSelector((state) => getAccount(state)?.email);
  // The account's address steps in just for null or undefined, so an empty text in the order would
  // be kept and shown.
  const email = order.customerInfo?.email ?? accountEmail;

  return (
    <>
      <HeaderComponent backButtonHandler={onBack} containerStyles={styles.bar} />
      <BalancedText role="heading" style={styles.title}>
        {string(texts.thanksMessage, { value: getNameToThank(order, firstName) })}
      </BalancedText>
      <View style={styles.information}>
        <BalancedText style={styles.text}>{string(texts.emailMessage)}</BalancedText>
        <Text style={[styles.text, styles.email]}>{email}</Text>
        {checkIfHasBopis(order) && (
          <BalancedText style={[styles.text, styles.pickUp]}>{string(texts.emailDescription)}</BalancedText>
        )}
        <View style={styles.divider} />
        <BalancedText style={styles.text}>{string(texts.orderNumber)}</BalancedText>
        <Text testID="order-number" selectable style={styles.number}>
          {order.orderId}
        </Text>
      </View>
    </>
  );
}

/**
 * The bar and the title leave the picture behind the page visible. The information block has its
 * own background and covers it from there down.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: palette.fullTransparent },
  title: fontStyle('large', {
    paddingHorizontal: 20,
    paddingTop: 28,
    paddingBottom: 56,
    fontSize: textSize.display,
    lineHeight: 44,
    textAlign: 'center',
  }),
  information: {
    paddingHorizontal: 20,
    paddingVertical: 32,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  text: fontStyle('small', { fontSize: textSize.base, lineHeight: 22, textAlign: 'center' }),
  email: { fontFamily: fontTextMedium },
  pickUp: { marginTop: 14, marginHorizontal: 20 },
  divider: { height: 1, marginVertical: 26, backgroundColor: palette.dividerPrimary },
  number: {
    marginTop: 6,
    fontFamily: workSans,
    fontSize: textSize.title,
    lineHeight: 28,
    letterSpacing: 4,
    textAlign: 'center',
    color: palette.textPrimary,
  },
});
