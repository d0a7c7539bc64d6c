/*
 * Lists the loaded orders with a button for the next page, and tells assistive technology how many
 * of the total are shown. Paging is driven by the last order's key in the store: the button exists
 * while there is one and sends it with the request. Rows further down and the button are wrapped
 * in Deferred, with only the first orders marked as in sight.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes, CTAButtonTypesSpinner } from '@/components/CTAButton/types';
import { OrderReturns } from '@/features/orders/OrderCard/OrderReturns';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useChangeAnnouncement } from '@/foundation/hooks/useChangeAnnouncement';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';
import { Deferred } from '@/qvcomponents/Deferred';
import { fetchMoreOrders } from '@/state/account/orders';
import { useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import {
  getAccountOrdersDetails,
  getCustomerNumber,
  getIsOrdersLoading,
  getOrders,
} from '@/state/selectors/account';

/**
 * Places 0 and 1 are marked as in sight from the start; from place 2 on they are not.
 */
const ORDERS_IN_SIGHT = 2;

function LoadMoreButton() {
  const { dispatch, getState } = useAppStore();
  const loading = useAppSelector(getIsOrdersLoading);

  function getMoreOrders() {
    // Read on the press and not during the render, so the request continues from the page that was
    // loaded last. Without order details the key is undefined.
    const { lastOrderHeaderKey } = getAccountOrdersDetails(getState()) ?? {};
    return fetchMoreOrders(dispatch, getCustomerNumber(getState()), lastOrderHeaderKey);
  }

  // The user asked for this load, so its failure goes to reportFailure, and the orders already
  // listed stay as they are.
  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      typeSpinner={CTAButtonTypesSpinner.black}
      text={string(keys.account.accountOrders.loadMore)}
      loading={loading}
      handleOnPress={() => getMoreOrders().catch(reportFailure)}
      style={styles.loadMore}
      styleText={styles.loadMoreText}
    />
  );
}

export function AccountOrdersList() {
  const orders = useAppSelectorInView(getOrders);
  // A missing or empty key means there is nothing further to load, and the button goes away.
  const hasMore = useAppSelector((state) => Boolean(getAccountOrdersDetails(state)?.lastOrderHeaderKey));
  // Falls back to the number loaded when the store has no total, so ten orders are then announced
  // as 10 of 10. A stored total of 0 is kept.
  const total = useAppSelector((state) => getAccountOrdersDetails(state)?.numRecords) ?? orders.length;
  // The text changes as pages arrive, for example from 10 of 25 to 20 of 25, and that change is
  // what gets announced.
  useChangeAnnouncement(string(keys.pagination.title, { current: orders.length, total }));
  return (
    <View style={styles.list}>
      {orders.map((order, place) => (
        <Deferred key={order.orderId} isInSight={place < ORDERS_IN_SIGHT}>
          <OrderReturns order={order} />
        </Deferred>
      ))}
      {hasMore && (
        <Deferred>
          <LoadMoreButton />
        </Deferred>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  loadMore: { minHeight: 40, minWidth: 230, marginTop: 40, alignSelf: 'center', borderRadius: 25 },
  loadMoreText: { fontSize: textSize.label },
});
