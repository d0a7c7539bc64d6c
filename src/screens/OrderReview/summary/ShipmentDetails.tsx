/*
 * Tells where one shipment goes and when. ShipmentDetails picks the store or the home block by the
 * shipment's method, and leaves it out when the lines are all virtual gift cards. The cards that
 * have a recipient's address follow in a block of their own. The blocks share the frame of Block
 * and the label and value pairs of Fact, while the dates and address texts come from
 * shipmentRules.
 */
import { compact } from 'es-toolkit/array/compact';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import type { PlacedOrder, PlacedOrderItem, PlacedOrderShipment } from '@/commerce/records/order';
import { HIT_SLOP } from '@/foundation/constants/layout';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { toStoreDetails } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { palette } from '@/foundation/theme/palette';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { sectionStyles } from '@/screens/OrderReview/sectionStyles';
import {
  formatGiftDeliveryDate,
  getEstDeliveryDate,
  goesByCourier,
  stitchTogetherAddress,
} from './shipmentRules';

const texts = keys.orderReviewComponent.orderSummary;

interface DeliveryProps {
  order: PlacedOrder;
  shipment: PlacedOrderShipment;
}

/**
 * The title is optional because the gift cards of a mixed shipment come right below a delivery
 * block that already has a heading.
 */
function Block({ title, children }: PropsWithChildren<{ title?: TranslationKey }>) {
  return (
    <View>
      {title && (
        <Text role="heading" style={sectionStyles.heading}>
          {string(title)}
        </Text>
      )}
      <View style={styles.box}>{children}</View>
    </View>
  );
}

/**
 * The label stays when there is no value. A caller that wants the whole pair gone has to leave it
 * out itself, as GiftCardDelivery does for the date.
 */
function Fact({ label, value }: { label: TranslationKey; value?: string }) {
  return (
    <View>
      <Text style={sectionStyles.emphasis}>{string(label)}</Text>
      {!!value && <Text style={sectionStyles.text}>{value}</Text>}
    </View>
  );
}

function GiftCardDelivery({ cards, title }: { cards: PlacedOrderItem[]; title?: TranslationKey }) {
  // Without this, a shipment that has no cards would end in an empty bordered box.
  if (cards.length === 0) return null;
  return (
    <Block title={title}>
      <View style={[styles.wide, styles.stacked]}>
        {cards.map(({ itemId, c_giftRecipientEmail, c_dateEDDFilled }) => {
          // A missing or impossible date, such as 02/31/2027, comes back undefined, and the card
          // then shows its recipient alone.
          const date = formatGiftDeliveryDate(c_dateEDDFilled);
          return (
            <View key={itemId} style={styles.stacked}>
              <Fact label={texts.recipient} value={c_giftRecipientEmail} />
              {!!date && <Fact label={texts.deliveryOn} value={date} />}
            </View>
          );
        })}
      </View>
    </Block>
  );
}

/**
 * The address belongs to the shipment but the store's id to the order, so either can be missing
 * without the other. The link needs the id alone.
 */
function StoreDelivery({ order, shipment: { address } }: DeliveryProps) {
  const { open } = useNavigator();
  const storeId = order.pickup?.storeId;

  return (
    <Block title={texts.storeTitle}>
      {address && <Text style={[sectionStyles.text, styles.wide]}>{stitchTogetherAddress(address)}</Text>}
      {!!storeId && (
        <Pressable role="link" hitSlop={HIT_SLOP} onPress={() => open(...toStoreDetails(storeId))}>
          <Text style={[sectionStyles.text, styles.link]}>{string(texts.storeDetails)}</Text>
        </Pressable>
      )}
    </Block>
  );
}

function HomeDelivery({ order, shipment }: DeliveryProps) {
  // With no delivery methods in the route data the list is empty, so no promised date is found and
  // the shipment's own estimate is used.
  const { checkoutDeliveryMethods = [] } = useRouteData<OrderReviewRouteData>();
  const { address } = shipment;
  // Missing entries are dropped, and the text of each row is also its key. The address is a single
  // row with line breaks inside it.
  const rows = compact([
    address && stitchTogetherAddress(address),
    order.customerInfo?.email,
    address?.phone,
  ]);
  // The courier question is asked of the whole order, not of this shipment. With a courier's
  // shipment beside it, a standard one promised for 03/05/2027 shows that date. Without one, it
  // shows its own estimate.
  const arrival = getEstDeliveryDate(shipment, order.shipments.some(goesByCourier), checkoutDeliveryMethods);

  return (
    <Block title={texts.homeTitle}>
      <View style={styles.wide}>
        {!!address?.fullName && <Text style={sectionStyles.emphasis}>{address.fullName}</Text>}
        {rows.map((row) => (
          <Text key={row} style={sectionStyles.text}>
            {row}
          </Text>
        ))}
      </View>
      <Fact label={texts.storeEstimate} value={arrival} />
    </Block>
  );
}

/** Where a shipment goes: to a home or to a store, and its virtual gift cards to a mailbox each. */
export function ShipmentDetails({ lines, ...delivery }: DeliveryProps & { lines: PlacedOrderItem[] }) {
  // The length has to be checked because every() is true for an empty list. A shipment without
  // lines would otherwise count as cards only and lose its delivery block.
  const isOnlyCards = lines.length > 0 && lines.every((line) => line.c_isVGC);
  const Delivery = isPickUp(delivery.shipment) ? StoreDelivery : HomeDelivery;
  return (
    <>
      {!isOnlyCards && <Delivery {...delivery} />}
      <GiftCardDelivery
        cards={lines.filter((line) => line.c_isVGC && line.c_giftRecipientEmail)}
        title={isOnlyCards ? texts.homeTitle : undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // A long e-mail address gets a row of its own on a small phone, in place of a break within it.
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  wide: { flexGrow: 1, maxWidth: '100%' },
  stacked: { gap: 12 },
  link: { textDecorationLine: 'underline' },
});
