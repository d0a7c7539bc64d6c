/*
 * Shows the address of one delivery group in a bordered box, under a title that fits the way of
 * delivery. The lines are a component of their own, so they can be drawn without the title and the
 * box. Parts that the address lacks leave no blank line behind.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { OrderDetailAddress } from '@/commerce/wire/orderHistory';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontFamilyDisplay, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

const { pickupTitle, sameDayTitle, nextDayTitle, shipmentTitle } = keys.orderSummary.address;

/**
 * Other keys, the default ship among them, fall back to the shipment title.
 */
const TITLES: Record<string, TranslationKey> = {
  bopis: pickupTitle,
  sameDay: sameDayTitle,
  nextDay: nextDayTitle,
};

interface OrderShippingAddressProps {
  address: OrderDetailAddress;
  /** The key of the delivery group. */
  shipmentType?: string;
}

/**
 * A name made of blanks counts as missing, hence the trim before the test.
 */
export function AddressLines({ address }: { address: OrderDetailAddress }) {
  const { customerName, address1, address2, city, stateCode = '', postalCode = '', email, phone } = address;
  // The order of these properties is the order on screen. City, state and postal code share a
  // line, such as Albany, NY 12207, which depends on the city: without one, the state and the
  // postal code are not shown either.
  const lines = { address1, address2, city: city && `${city}, ${stateCode} ${postalCode}`, email, phone };

  return (
    <>
      {!!customerName?.trim() && <Text style={[styles.line, styles.name]}>{customerName}</Text>}
      {Object.entries(lines).map(
        ([part, text]) =>
          !!text && (
            <Text key={part} style={styles.line}>
              {text}
            </Text>
          ),
      )}
    </>
  );
}

export function OrderShippingAddress({ address, shipmentType = 'ship' }: OrderShippingAddressProps) {
  return (
    <View>
      <BrandText role="heading" style={styles.title}>
        {string(TITLES[shipmentType] ?? shipmentTitle)}
      </BrandText>
      <View style={styles.box}>
        <AddressLines address={address} />
      </View>
    </View>
  );
}

/**
 * The title's style is picked by brand, while the box and the lines look the same on both.
 */
const styles = StyleSheet.create({
  title: getBrandObject<TextStyle>({
    tamsel: { marginTop: 10, marginBottom: 15, fontFamily: fontFamilyDisplay, fontSize: textSize.heading },
    vevozadurodu: {
      marginBottom: 10,
      fontSize: textSize.body,
      letterSpacing: 0.5,
      textTransform: 'uppercase',
    },
  }),
  box: { padding: 20, borderWidth: 1, borderColor: palette.separatorPrimary },
  line: fontStyle('small', { fontSize: textSize.body, lineHeight: 20 }),
  name: { fontFamily: fontTextMedium },
});
