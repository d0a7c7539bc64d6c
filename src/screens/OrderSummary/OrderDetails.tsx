/*
 * Shows the main facts of a past order, with buttons for a live chat and for a return. The two
 * buttons depend on different things: the chat on whether it is offered at all, the return on the
 * delivery groups and the order's status. A return first looks up its search data, then logs the
 * click and hands over to the exchange and return flow with the navigator.
 */
import { StyleSheet, Text, View } from 'react-native';
import { exchangeAndReturnClickAnalyticsEvent } from '@/analytics/events/orders';
import type { OrderDetail } from '@/commerce/records/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import type { OrderDeliveryGroups } from '@/features/orders/deliveryGroups';
import { getReturnSearch, handleExchangeReturnOrder } from '@/features/orders/handleExchangeReturnOrder';
import { handleLiveChat, offersLiveChat } from '@/features/orders/liveChat';
import { OrderFact } from '@/features/orders/OrderFact';
import { formatOrderTotal, formatPurchaseDate } from '@/features/orders/orderTexts';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { isPickUpOnly, isReturnable } from './summaryRules';
import { summaryStyles } from './summaryStyles';

export function OrderDetails({ order, groups }: { order: OrderDetail; groups: OrderDeliveryGroups }) {
  const navigator = useNavigator();
  // The labels serve as React keys, so no two may be the same. The status gets a value only when
  // the whole order is for pick-up, and is undefined otherwise. An order without a total passes
  // undefined to formatOrderTotal.
  const facts = [
    { label: `${string(keys.order.orderTitle)}  `, value: order.id },
    { label: string(keys.order.orderedOn), value: formatPurchaseDate(order.purchaseDate) },
    { label: string(keys.order.orderTotal), value: formatOrderTotal(order.orderTotal?.grandTotal) },
    { label: `${string(keys.order.orderStatus)}:  `, value: isPickUpOnly(groups) ? order.status : undefined },
  ];

  async function handleReturnOrder() {
    const search = getReturnSearch(order);
    // With nothing to search for, the tap ends here, and no click is logged for a return that does
    // not open.
    if (!search) return;
    // Not awaited, so the return flow does not wait for the analytics.
    void exchangeAndReturnClickAnalyticsEvent();
    await handleExchangeReturnOrder(navigator, search);
  }

  return (
    <View style={styles.block}>
      <Text role="heading" style={summaryStyles.title}>
        {string(keys.orderSummary.details.title)}
      </Text>
      <View style={styles.facts}>
        {facts.map((fact) => (
          <OrderFact key={fact.label} {...fact} labelStyle={summaryStyles.label} />
        ))}
      </View>
      {offersLiveChat() && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          icon={assetsImages.chat}
          text={string(keys.contactUsComponent.btnChat)}
          handleOnPress={handleLiveChat}
          style={styles.chat}
        />
      )}
      {isReturnable(groups, order.status) && (
        <CTAButton text={string(keys.account.accountOrders.returnOrder)} handleOnPress={handleReturnOrder} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 30,
    backgroundColor: palette.systemBackgroundDetailed,
  },
  facts: { gap: 4, marginVertical: 8 },
  chat: { backgroundColor: 'transparent' },
});
