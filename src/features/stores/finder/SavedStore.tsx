/*
 * Renders one store card under a heading and, when products are given, adds that store's stock to
 * it. The query asks getAvailableStores about a list of just this store, so its answer holds one
 * entry. The card does not wait for that answer: it starts from the store prop and changes over to
 * the stocked copy when it arrives. A first load that fails leaves the plain card in place with a
 * notice below it that can ask again.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { ResultStoreItem } from '@/features/stores/card/ResultStoreItem';
import { handleStoreGetDirections } from '@/features/stores/directions';
import { storeStyles } from '@/features/stores/storeStyles';
import type { PickUpCallbacks } from '@/features/stores/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { palette } from '@/foundation/theme/palette';
import { getAvailableStores } from './availability';

interface Props extends PickUpCallbacks {
  store: NormalizedStore;
  productIds?: string | string[];
}

/** The member's own store with its stock of the products, which is on offer before any search. */
export function SavedStore({ store, productIds, ...pickUp }: Props) {
  // While there is no data, the default of an empty list makes withStock undefined, which is what
  // lets the card fall back on the plain store.
  const {
    data: [withStock] = [],
    isLoadingError,
    refetch,
  } = useQuery({
    queryKey: ['savedStore', store.id, productIds],
    // With productIds undefined the query stays disabled, so the empty list mainly satisfies the
    // parameter type. An empty list from the caller does run, and gives the store as not available
    // without a request for stock.
    queryFn: () => getAvailableStores([store], productIds ?? []),
    enabled: productIds !== undefined,
  });

  return (
    <View>
      <Text role="heading" style={[storeStyles.heading, styles.heading]}>
        {string(keys.stores.myStore)}
      </Text>
      <ResultStoreItem
        {...pickUp}
        isShop
        storeInfo={withStock ?? store}
        handlePressGetDirections={handleStoreGetDirections}
      />
      {isLoadingError && <PageNotice message={string(keys.errors.common)} onRetry={() => void refetch()} />}
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 20, marginBottom: 12 },
  rule: { height: 1, marginHorizontal: 20, marginBottom: 30, backgroundColor: palette.separatorPrimary },
});
