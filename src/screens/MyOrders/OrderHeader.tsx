/*
 * Shows one ordered item as an optional date, a row of labelled facts and, for some items, a
 * tracking button. The date and order number come from the order, while the product id, status and
 * tracking come from the item, so several items of one order repeat the former. The button hands
 * the tracking address to the device and falls back to the details callback when that fails.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { OrderSummary, OrderSummaryItem } from '@/commerce/records/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { OrderFact } from '@/features/orders/OrderFact';
import { formatOrderDate } from '@/features/orders/orderTexts';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { linking } from '@/platform/linking/linking';

const texts = keys.myOrders;

interface OrderHeaderProps {
  order: OrderSummary;
  item: OrderSummaryItem;
  onDetailsPress: () => unknown;
}

/** One line of an order. */
export function OrderHeader({ order, item, onDetailsPress }: OrderHeaderProps) {
  const date = formatOrderDate(order.orderOn);
  // The first entry of the statuses stands for the item. A missing or empty list gives undefined,
  // which also keeps the tracking button away.
  const status = item.statuses?.[0]?.status;
  const { trackingId, trackingUrl = '' } = item.tracking ?? {};
  // The label serves as the React key below, so two facts must not share one.
  const facts = [
    { label: texts.numberTitle, value: order.orderId },
    { label: texts.locationTitle, value: item.productId },
    { label: texts.statusTitle, value: status },
    { label: texts.trackingTitle, value: trackingId },
  ];

  // The status is compared in lower case, so "Active" and "ACTIVE" both pass, but the button also
  // needs a tracking id.
  return (
    <View style={styles.line}>
      {!!date && <Text style={styles.date}>{date}</Text>}
      {facts.map(({ label, value }) => (
        <OrderFact key={label} label={`${capitalizeWords(string(label))} `} value={value} />
      ))}
      {status?.toLowerCase() === 'active' && !!trackingId && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(texts.trackingButton)}
          handleOnPress={() => linking.openURL(trackingUrl).catch(onDetailsPress)}
          style={styles.track}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { padding: 20 },
  date: fontStyle('base', {
    marginBottom: 6,
    fontFamily: fontTextMedium,
    fontSize: textSize.entry,
    lineHeight: 24,
  }),
  track: { marginTop: 15 },
});
