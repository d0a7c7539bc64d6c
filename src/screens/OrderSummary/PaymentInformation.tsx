/*
 * Draws the payment section of an order: the payment methods, one to a line, and then the billing
 * address. The titled box is drawn in either case, while each half appears only when the order has
 * data for it. The wording of a method and the layout of an address come from shared order
 * helpers, so what is decided here is which halves to show and which name heads the address.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { OrderDetail } from '@/commerce/records/orderHistory';
import { AddressLines } from '@/features/orders/OrderSummary/OrderShippingAddress';
import { getPaymentMethodText } from '@/features/orders/orderTexts';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { summaryStyles } from './summaryStyles';

const texts = keys.orderSummary.payment;

export function PaymentInformation({ order: { payments, billingAddress } }: { order: OrderDetail }) {
  // An absent or empty part is dropped before joining, so a lone last name "Lee" gives "Lee"
  // without a leading space, and no billing address gives an empty name.
  const name = [billingAddress?.firstName, billingAddress?.lastName].filter(Boolean).join(' ');

  // The `!!` matters for an empty payment list: a bare 0 would reach a View as text, which React
  // Native does not allow outside a Text. The address is tested by its number of keys because an
  // empty object is truthy.
  return (
    <View role="region" aria-label={string(texts.title)} style={summaryStyles.section}>
      <Text role="heading" style={summaryStyles.title}>
        {string(texts.title)}
      </Text>
      <View style={styles.box}>
        {!!payments?.length && (
          <View style={styles.methods}>
            <Text style={summaryStyles.label}>{string(texts.paymentTitle)}</Text>
            <Text style={styles.text}>
              {payments.map(({ paymentMethod }) => getPaymentMethodText(paymentMethod)).join('\n')}
            </Text>
          </View>
        )}
        {billingAddress && Object.keys(billingAddress).length > 0 && (
          <View>
            <Text style={summaryStyles.label}>{string(texts.addressTitle)}</Text>
            <AddressLines address={{ ...billingAddress, customerName: name }} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 20, padding: 20, borderWidth: 1, borderColor: palette.separatorPrimary },
  methods: { paddingBottom: 20, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  text: fontStyle('small', { fontSize: textSize.body, lineHeight: 20 }),
});
