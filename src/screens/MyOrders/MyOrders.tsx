/*
 * Lists the account's orders, each in a bordered block with its items and a link to the details.
 * The history is read once in MyOrders and handed to ReadState, which takes the notice for an
 * empty history and a function that draws the orders. MembersOnly wraps the list, so what it shows
 * is subject to that gate. Blocks and the empty notice do their own navigation.
 */
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { ReadState } from '@/components/ReadState/ReadState';
import { LinkList } from '@/features/account/LinkList';
import { MembersOnly } from '@/features/account/MembersOnly';
import { useOrderHistory } from '@/features/orders/useOrderHistory';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toShop } from '@/foundation/destinations/browsing';
import { toOrderSummary } from '@/foundation/destinations/orders';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { Image } from '@/platform/image/Image';
import { BalancedText } from '@/platform/text/BalancedText';
import { OrderHeader } from './OrderHeader';

/**
 * One order's block. An order without an items list still gets its number and the details link,
 * because the items are optional.
 */
function OrderBlock({ order }: { order: OrderSummary }) {
  const navigator = useNavigator();
  // toOrderSummary yields the argument list for open, hence the spread. The item headers and the
  // link share this handler, so they lead to the same place.
  const onDetailsPress = () => navigator.open(...toOrderSummary(order));

  // The group's label carries the order number, which tells a screen reader user where one order
  // ends and the next begins. The text's placeholder is called status, but it is the order id that
  // fills it.
  return (
    <View
      role="group"
      aria-label={string(keys.order.orderNumber, { status: order.orderId })}
      style={styles.order}
    >
      {order.items?.map((item) => (
        <OrderHeader key={item.itemId} order={order} item={item} onDetailsPress={onDetailsPress} />
      ))}
      <LinkList links={[{ title: string(keys.button.orderDetails), onPress: onDetailsPress }]} />
    </View>
  );
}

/**
 * Shown in place of the list when there are no orders, with a button that leads to the shop.
 */
function NoOrders() {
  const navigator = useNavigator();
  return (
    <View style={styles.empty}>
      <Image source={assetsImages.hanger} contentFit="contain" style={styles.hanger} />
      <BalancedText style={styles.emptyTitle}>{string(keys.myOrders.emptyTitle)}</BalancedText>
      <CTAButton text={string(keys.myOrders.emptyButton)} handleOnPress={() => navigator.open(...toShop())} />
    </View>
  );
}

/** The orders, line by line. */
export function MyOrders({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'orders-list', 'order');
  // Called above MembersOnly, so the hook runs whatever that gate decides to show.
  const read = useOrderHistory();

  // The function child is handed the orders themselves, so drawing a block needs no check for
  // missing data. Keys come from the order id, which keeps a block tied to its order when the list
  // changes.
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.myOrders)}
      scrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <MembersOnly>
        <View style={styles.list}>
          <ReadState read={read} empty={<NoOrders />}>
            {(orders) => orders.map((order) => <OrderBlock key={order.orderId} order={order} />)}
          </ReadState>
        </View>
      </MembersOnly>
    </ScreenWrapper>
  );
}

/**
 * content and list both grow to the height on offer, which gives the empty notice room to centre
 * itself; without that, it would sit at the top. A longer list grows past the screen and scrolls
 * as usual.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  list: { flexGrow: 1, gap: 15, padding: 20 },
  order: { borderWidth: 1, borderColor: palette.borderLight },
  empty: { flex: 1, justifyContent: 'center', gap: 24, paddingHorizontal: 10 },
  hanger: { width: 56, height: 56, alignSelf: 'center' },
  emptyTitle: fontStyle('base', {
    fontFamily: fontTextMedium,
    fontSize: textSize.entry,
    lineHeight: 24,
    textAlign: 'center',
    textTransform: 'uppercase',
  }),
});
