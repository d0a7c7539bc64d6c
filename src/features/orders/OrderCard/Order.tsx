/*
 * Draws one order of the history as a card with delivery tabs, a progress bar, pictures, facts and
 * buttons. The order passed in is first completed with its details, then split by delivery method,
 * and the selected tab's status and items feed the bar, the pictures and the buttons. Choosing a
 * tab changes state inside the delivery hook, so these parts redraw together. The component is
 * memoised, so a redraw of its parent passes it by while the order object stays the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { TextLink } from '@/components/TextLink/TextLink';
import { OrderFact } from '@/features/orders/OrderFact';
import { formatOrderDate, formatOrderTotal } from '@/features/orders/orderTexts';
import { FAQ_PATH, toWebView } from '@/foundation/destinations/web';
import { keys, string } from '@/foundation/i18n/i18n';
import { jsWebViewFaqPage } from '@/foundation/storefront/pageScripts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { OrderCardFrame } from './OrderCardFrame';
import { OrderDeliveryTabs } from './OrderDeliveryTabs';
import { OrderImages } from './OrderImages';
import { OrderProgress } from './OrderProgress';
import { useDetailedOrder } from './useDetailedOrder';
import { useOrderActions } from './useOrderActions';
import { useOrderDelivery } from './useOrderDelivery';

/**
 * Returns the arguments of navigator.open, which the link spreads into the call. Off iOS the page
 * gets its navigation and the injected script; on iOS it gets neither.
 */
const toAllFaq = () =>
  toWebView({
    uri: `${env.app.siteName}${FAQ_PATH}`,
    title: string(keys.account.accountSupport.faq).toUpperCase(),
    showNav: !isIos,
    injectedJavaScript: isIos ? '' : jsWebViewFaqPage,
  });

/** An order with its progress, as the account's overview shows it. */
export const Order = memo(function Order(props: { order: OrderSummary }) {
  // Everything below reads this merged order. props.order may still lack selectedOrder, from which
  // the delivery date and the returns are worked out.
  const order = useDetailedOrder(props.order);
  const navigator = useNavigator();
  const { tabs, items, showingBopis, status, estimatedDelivery } = useOrderDelivery(order);
  // offersReturn is left at its default of false, so a picked-up order gets no return button on
  // this card.
  const actions = useOrderActions(order, { showingBopis, status });

  return (
    <OrderCardFrame orderId={order.orderId} style={styles.card}>
      <OrderDeliveryTabs {...tabs} />
      <OrderProgress status={status} method={tabs.selectedDelivery} />
      <OrderImages order={order} orderItems={items} />
      <View>
        <OrderFact label={string(keys.order.orderedOn)} value={formatOrderDate(order.orderOn)} />
        <OrderFact label={string(keys.order.estimatedDelivery)} value={estimatedDelivery} />
        <OrderFact label={string(keys.order.orderTotal)} value={formatOrderTotal(order.orderTotal)} />
      </View>
      <View style={styles.buttons}>
        {actions.map(({ id, ...button }) => (
          <CTAButton
            key={id}
            {...button}
            accessibilityHint={string(keys.order.orderNumber, { status: order.orderId })}
            icon={id === 'liveChat' ? assetsImages.liveChat : undefined}
            iconStyle={styles.icon}
          />
        ))}
      </View>
      <TextLink
        text={string(keys.order.allFAQ)}
        onPress={() => void navigator.open(...toAllFaq())}
        style={styles.faq}
      />
    </OrderCardFrame>
  );
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, backgroundColor: palette.systemBackgroundTertiary },
  buttons: { gap: 10 },
  icon: { tintColor: palette.textButtonLabelPrimary },
  faq: { alignSelf: 'center' },
});
