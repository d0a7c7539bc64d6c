/*
 * Shows the member's order history inside an account tab. The history read decides between a
 * spinner, an empty notice and the list, while a refresh of the landing page overrides all three
 * with the spinner.
 */
import { StyleSheet } from 'react-native';
import { ReadState } from '@/components/ReadState/ReadState';
import { useOrderHistory } from '@/features/orders/useOrderHistory';
import { EmptyProductItem } from '@/features/wishlist/EmptyProductItem';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { Section } from '@/screens/Account/Section';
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
  // Called ahead of the early return, since hooks must run in the same order on every render.
  const read = useOrderHistory();

  // A refresh hides orders that were already read, so the old list is not shown while the new one
  // loads.
  if (ordersDataRefreshing) return <TabSpinner />;
  return (
    <ReadState read={read} ghost={<TabSpinner />} empty={<OrderEmpty />}>
      {() => <AccountOrdersList />}
    </ReadState>
  );
}

const styles = StyleSheet.create({
  empty: { marginVertical: 40 },
});
