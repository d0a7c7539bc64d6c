import { StyleSheet } from 'react-native';
import { EmptyProductItem } from '@/features/wishlist/EmptyProductItem';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { Section } from '@/screens/Account/Section';
import { useAppSelector } from '@/state/hooks';
import { getIsOrdersLoading, getOrders } from '@/state/selectors/account';
import { AccountOrdersList } from './AccountOrdersList';
import { TabSpinner } from './TabSpinner';
import type { AccountTabProps } from './types';

const texts = keys.account.accountOrders;

const OrderEmpty = () => (
  <Section title={string(texts.emptyTitle)} style={styles.empty}>
    <EmptyProductItem emptyIcon={assetsImages.bagIcon} emptyDescription={string(texts.emptyDescription)} />
  </Section>
);

export function AccountOrdersReturns({ ordersDataRefreshing }: AccountTabProps) {
  const hasOrders = useAppSelector((state) => getOrders(state).length > 0);
  const isLoading = useAppSelector(getIsOrdersLoading);

  if (ordersDataRefreshing || (isLoading && !hasOrders)) return <TabSpinner />;
  return hasOrders ? <AccountOrdersList /> : <OrderEmpty />;
}

const styles = StyleSheet.create({
  empty: { marginVertical: 40 },
});
