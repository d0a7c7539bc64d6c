import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { NormalizedStore } from '@/commerce/records/store';
import { ResultStoreItem } from '@/features/stores/card/ResultStoreItem';
import { handleStoreGetDirections } from '@/features/stores/directions';
import { storeStyles } from '@/features/stores/storeStyles';
import type { FoundStore, PickUpCallbacks } from '@/features/stores/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';
import { getAvailableStores } from './availability';

interface Props extends PickUpCallbacks {
  store: NormalizedStore;
  productIds?: string | string[];
}

/** The member's own store with its stock of the products, which is on offer before any search. */
export function SavedStore({ store, productIds, ...pickUp }: Props) {
  const [withStock, setWithStock] = useState<FoundStore>();

  useEffect(() => {
    if (!productIds) return;
    return followRequest(
      getAvailableStores([store], productIds),
      ([found]) => setWithStock(found),
      doNothing,
    );
  }, [store, productIds]);

  return (
    <View>
      <Text role="heading" style={[storeStyles.heading, styles.heading]}>
        {string(keys.stores.myStore)}
      </Text>
      <ResultStoreItem
        {...pickUp}
        isShop
        storeInfo={withStock?.id === store.id ? withStock : store}
        handlePressGetDirections={handleStoreGetDirections}
        containerStyle={styles.card}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: 20, marginBottom: 12 },
  card: { marginBottom: 30, borderBottomWidth: 1 },
});
