import { StyleSheet } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ReadState } from '@/components/ReadState/ReadState';
import { MembersOnly } from '@/features/account/MembersOnly';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { withBrand } from '@/foundation/brand/withBrand';
import type { OrderSummaryRouteData } from '@/foundation/destinations/orders';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { QMOrderSummaryComponent } from './QMOrderSummaryComponent';
import { TamselOrderSummaryComponent } from './TamselOrderSummaryComponent';
import { useOrderDetail } from './useOrderDetail';

const OrderSummaryComponent = withBrand(TamselOrderSummaryComponent, QMOrderSummaryComponent);

function Order() {
  const read = useOrderDetail(useRouteData<OrderSummaryRouteData>());
  return (
    <ReadState read={read} failure={string(keys.orderSummary.notFound)}>
      {(order) => <OrderSummaryComponent order={order} />}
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

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 40 },
});
