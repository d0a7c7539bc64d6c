/*
 * Loads one past order of the signed-in member and shows it in the layout of the current brand.
 * The order id comes from the route and the customer number from the state, and the fetched order
 * is joined with its entry in the member's order list. ReadState stands between the query and the
 * layout, which is drawn only with a complete summary.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { required } from '@/commerce/client/answers';
import { ReadState } from '@/components/ReadState/ReadState';
import { MembersOnly } from '@/features/account/MembersOnly';
import { fetchOrderData } from '@/features/orders/fetchOrderData';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { withBrand } from '@/foundation/brand/withBrand';
import type { OrderSummaryRouteData } from '@/foundation/destinations/orders';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerNumber, getOrders } from '@/state/selectors/account';
import { QMOrderSummaryComponent } from './QMOrderSummaryComponent';
import { TamselOrderSummaryComponent } from './TamselOrderSummaryComponent';
import type { OrderSummaryProps } from './types';

/**
 * Made once, when the module loads. Calling this inside Order could give React a new component
 * type at each render, and the state below it would be lost.
 */
const OrderSummaryComponent = withBrand(TamselOrderSummaryComponent, QMOrderSummaryComponent);

/** The order, for the member who is signed in. */
function useOrderDetail({ orderId }: Partial<OrderSummaryRouteData>) {
  const { getState } = useAppStore();
  const customerNumber = useAppSelector(getCustomerNumber);
  // The customer number is part of the key, so an order cached for one member is not shown to
  // another, and a change of member starts a new fetch.
  return useQuery({
    queryKey: ['order', orderId, customerNumber],
    async queryFn(): Promise<OrderSummaryProps> {
      // Read from the store at the time of the fetch, without a subscription. A later change to
      // the list does not update this result, and an order that is not in the list gives
      // undefined.
      const listed = getOrders(getState()).find((order) => order.orderId === orderId);
      const order = await fetchOrderData(required(orderId, 'No order was named'), customerNumber);
      // An empty status counts as missing too: with "" from the fetch and "Shipped" in the list,
      // the order shows "Shipped".
      return { order: { ...order, status: order.status || listed?.orderStatus }, listed };
    },
  });
}

/**
 * Kept apart from OrderSummary so that the query belongs to a child of MembersOnly and starts only
 * once that renders it.
 */
function Order() {
  const read = useOrderDetail(useRouteData<OrderSummaryRouteData>());
  return (
    <ReadState read={read} failure={string(keys.orderSummary.notFound)}>
      {(summary) => (
        <View style={styles.order}>
          <OrderSummaryComponent {...summary} />
        </View>
      )}
    </ReadState>
  );
}

export function OrderSummary({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'Order Detail', 'account');

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.orderSummary.screenTitle)}
      headerComponentProps={{ showBottomBorder: true }}
      scrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <MembersOnly>
        <Order />
      </MembersOnly>
    </ScreenWrapper>
  );
}

/**
 * Growing lets the content fill the height of the scroll view even when it is short.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  order: { paddingBottom: 40 },
});
