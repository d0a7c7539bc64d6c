/*
 * Builds the sheet that tells which of the shipped lines travel together. The lines are first
 * sorted into groups by the delivery options, and each group becomes a card with its heading,
 * arrival and pictures. Closing the sheet by the icon or by the button at the bottom ends it the
 * same way, through `reject`, so whoever opens it gets no value back and must not wait for one.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { CheckoutCartItemsPreview } from './CheckoutCartItemsPreview';
import { groupByShipment } from './deliveryRules';

/**
 * The cart lines and options come in as they were when the sheet was opened, since they are handed
 * over with the call that shows it.
 */
interface Props {
  cartItems: CartItem[];
  deliveryOptions: ShippingDelivery[];
  sameDayFreeShipMethod?: string;
}

/**
 * `reject` comes from the modal frame and the other props from the caller.
 */
function ShipmentDetails({ cartItems, deliveryOptions, sameDayFreeShipMethod, reject }: Props & ModalProps) {
  // The kind of a group serves as its key below, so no two groups may share one. Heading and
  // arrival may be empty and are then left out, while the pictures are still shown.
  const groups = groupByShipment(cartItems, deliveryOptions, sameDayFreeShipMethod);

  return (
    <SafeAreaView style={styles.sheet}>
      <CloseIconButton hitSlop={HIT_SLOP} style={styles.close} onPress={() => reject()} />
      <Text role="heading" style={[checkoutStyles.heading, styles.title]}>
        {string(keys.checkout.shipmentDetails)}
      </Text>
      <Text style={[checkoutStyles.text, styles.note]}>
        <Text style={checkoutStyles.strong}>{string(keys.checkout.pleaseNote)}</Text>
        {`: ${string(keys.checkout.shipmentDetailsInfo)}`}
      </Text>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.groups}>
        {groups.map(({ kind, heading, arrivedDate, lines }) => (
          <View key={kind} role="group" aria-label={heading} style={checkoutStyles.card}>
            {!!heading && <Text style={checkoutStyles.heading}>{heading}</Text>}
            {!!arrivedDate && <Text style={checkoutStyles.small}>{arrivedDate}</Text>}
            <CheckoutCartItemsPreview
              cartItems={lines}
              customItemsGap={12}
              containerStyles={styles.preview}
            />
          </View>
        ))}
      </ScrollView>
      <CTAButton text={string(keys.button.continue)} style={styles.button} handleOnPress={reject} />
    </SafeAreaView>
  );
}

/** How the shipped lines divide between same-day, next-day and free shipping. It only informs, so it never resolves. */
export const CheckoutDeliveryExcludedItems = makeModal<void, Props>(ShipmentDetails, {
  accessibilityLabel: string(keys.checkout.shipmentDetails),
});

/**
 * `title` comes after the shared heading style in the list and so overrides its size and line
 * height.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  close: { alignSelf: 'flex-end', width: 56, height: 56 },
  title: { fontSize: textSize.title, lineHeight: 30, textAlign: 'center' },
  note: { marginTop: 8, paddingHorizontal: 20, textAlign: 'center' },
  groups: { gap: 16, padding: 20 },
  preview: { marginTop: 14 },
  button: { margin: 20 },
});
