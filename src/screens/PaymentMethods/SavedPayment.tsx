/*
 * Draws one saved card with its holder, its expiry date and a delete button. The name is built
 * once from the type, the dots and the last digits; it labels the row, tells one delete button
 * from another for screen readers, and goes to `onDelete`.
 */
import { StyleSheet, View } from 'react-native';
import type { PaymentCardRecord } from '@/commerce/records/payment';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes, CTAButtonTypesSpinner } from '@/components/CTAButton/types';
import { CardLine } from '@/features/account/saved/listParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';

const texts = keys.paymentMethodComponent;

export function SavedPayment({
  card,
  onDelete,
}: {
  card: PaymentCardRecord;
  onDelete: (name: string) => Promise<unknown>;
}) {
  // The empty defaults keep the word "undefined" out of the name.
  const { cardType = '', numberLastDigits = '', holder, expirationMonth, expirationYear } = card;
  const name = `${cardType}${string(texts.dots)}${numberLastDigits}`;

  // The expiry line needs both parts: month 4 and year 2027 give "4/27", and one of them alone
  // gives no line. `!!` keeps a 0 from being rendered as bare text outside a `Text`.
  return (
    <View style={styles.row}>
      <CardLine isName>{name}</CardLine>
      <CardLine>{holder}</CardLine>
      {!!expirationMonth && !!expirationYear && (
        <CardLine>
          {`${string(keys.creditCard.expires)} ${expirationMonth}/${String(expirationYear).slice(-2)}`}
        </CardLine>
      )}
      <CTAButton
        type={CTAButtonTypes.secondary}
        typeSpinner={CTAButtonTypesSpinner.black}
        text={string(texts.deletePayment)}
        accessibilityLabel={`${string(texts.deletePayment)}, ${name}`}
        enableLoading
        style={styles.button}
        handleOnPress={() => onDelete(name)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 2, paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: palette.dividerPrimary },
  button: { minWidth: 110, alignSelf: 'flex-start', minHeight: 36, marginTop: 12 },
});
