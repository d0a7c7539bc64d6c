import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { Spinner } from '@/components/Loading/Spinner';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { withBrand } from '@/foundation/brand/withBrand';
import type { OrderSummaryRouteData } from '@/foundation/destinations/orders';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { QMOrderSummaryComponent } from './QMOrderSummaryComponent';
import { TamselOrderSummaryComponent } from './TamselOrderSummaryComponent';
import { useOrderDetail } from './useOrderDetail';

const OrderSummaryComponent = withBrand(TamselOrderSummaryComponent, QMOrderSummaryComponent);

export function OrderSummary({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'Order Detail', 'account');
  const { order, isLoading } = useOrderDetail(useRouteData<OrderSummaryRouteData>());

  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.orderSummary.screenTitle)}
      headerComponentProps={{ showBottomBorder: true }}
      scrollViewProps={{ contentContainerStyle: styles.content }}
    >
      {order ? (
        <OrderSummaryComponent order={order} />
      ) : (
        <View style={styles.panel}>
          {isLoading ? (
            <Spinner size="large" />
          ) : (
            <AlertText style={styles.notFound}>{string(keys.orderSummary.notFound)}</AlertText>
          )}
        </View>
      )}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 40 },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 40 },
  notFound: fontStyle('base', { lineHeight: 21, textAlign: 'center' }),
});
