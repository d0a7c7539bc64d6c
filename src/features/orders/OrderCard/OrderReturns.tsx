/*
 * Draws an order as an entry of a list, with its facts, delivery tabs, pictures and a row of
 * buttons, but without a progress bar. The order is completed with its details first; the selected
 * tab then decides the items, the delivery date and the buttons. Unlike the overview's card, this
 * one lets a picked-up order be returned.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { OrderFact } from '@/features/orders/OrderFact';
import { formatOrderDate, formatOrderTotal } from '@/features/orders/orderTexts';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { OrderCardFrame } from './OrderCardFrame';
import { OrderDeliveryTabs } from './OrderDeliveryTabs';
import { OrderImages } from './OrderImages';
import { useDetailedOrder } from './useDetailedOrder';
import { type ShownDelivery, useOrderActions } from './useOrderActions';
import { useOrderDelivery } from './useOrderDelivery';

/**
 * The rest of the props are exactly what the actions hook needs to know of the selected tab, so
 * they are handed on as one object.
 */
function OrderReturnsActionButtons({ order, ...delivery }: ShownDelivery & { order: OrderSummary }) {
  // With offersReturn set, a pick-up tab whose status is shipped offers a return in place of the
  // chat.
  const actions = useOrderActions(order, { ...delivery, offersReturn: true });
  return (
    <View style={styles.buttons}>
      {actions.map(({ id, ...button }) => (
        <CTAButton
          key={id}
          {...button}
          type={CTAButtonTypes.secondary}
          style={styles.button}
          styleText={styles.buttonText}
        />
      ))}
    </View>
  );
}

/** An order as the orders-and-returns list shows it. */
export const OrderReturns = memo(function OrderReturns(props: { order: OrderSummary }) {
  // The merged order keeps its identity until the order or its detail changes.
  const order = useDetailedOrder(props.order);
  const { tabs, items, showingBopis, status, estimatedDelivery } = useOrderDelivery(order);

  return (
    <OrderCardFrame orderId={order.orderId} style={styles.card}>
      <View>
        <OrderFact label={string(keys.order.orderedOn)} value={formatOrderDate(order.orderOn)} />
        <OrderFact label={string(keys.order.orderTotal)} value={formatOrderTotal(order.orderTotal)} />
      </View>
      <OrderDeliveryTabs {...tabs} />
      <OrderImages order={order} orderItems={items} />
      <OrderFact label={string(keys.order.estimatedDelivery)} value={estimatedDelivery} />
      <OrderReturnsActionButtons order={order} showingBopis={showingBopis} status={status} />
    </OrderCardFrame>
  );
});

/**
 * With flex 1 the buttons share the row's width equally, and a single button fills it. The small
 * padding and spacing leave more room for the texts when two stand side by side.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, borderBottomWidth: 1, borderBottomColor: palette.borderTertiary },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
  buttonText: { paddingHorizontal: 2, fontSize: textSize.label, letterSpacing: 0.5 },
});
