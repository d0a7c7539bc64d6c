/*
 * Shows up to two blocks, decided by comparing the store the shopper is in with the one they
 * saved. In-store status and id come from app state, while the saved store comes from its own
 * read, so the two can arrive at different times. A loaded result without a store is a normal case
 * and turns the saved block into an invitation to save one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ReadState } from '@/components/ReadState/ReadState';
import { AccountInStoreComponent } from '@/features/stores/inStore/AccountInStoreComponent';
import { OpenTime } from '@/features/stores/OpenTime';
import { StoreLink } from '@/features/stores/StoreLink';
import { storeStyles } from '@/features/stores/storeStyles';
import { useSavedStore } from '@/features/stores/useSavedStore';
import { toStoreDetails } from '@/foundation/destinations/stores';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { BalancedText } from '@/platform/text/BalancedText';
import { useAppSelector } from '@/state/hooks';
import { getInStoreStatus, getStoreId } from '@/state/selectors/inStore';

/** The store that the shopper stands in, and the one that they have saved. */
export function MyStoreComponent() {
  const navigator = useNavigator();
  const isInStore = useAppSelector(getInStoreStatus);
  const inStoreId = useAppSelector(getStoreId);
  const read = useSavedStore();
  // Being in store 12 with 12 saved hides the saved block, as the in-store block already covers
  // it; with 30 saved both are shown. A matching id does not count unless isInStore is true. While
  // the saved store is loading its id is undefined, so the block shows next to a known in-store
  // id.
  const isInOwnStore = isInStore && inStoreId === read.data?.id;

  // The heading stays outside ReadState and the ghost is null, so during loading the title stands
  // alone and the details fill in below it. The details link needs an id, so it is drawn with a
  // saved store and replaced by the description without one.
  return (
    <View style={styles.block}>
      {isInStore && <AccountInStoreComponent isStoreFinder />}
      {!isInOwnStore && (
        <View role="region" aria-label={string(keys.stores.myStore)}>
          <Text role="heading" style={storeStyles.heading}>
            {string(keys.stores.myStore)}
          </Text>
          <ReadState read={read} ghost={null}>
            {(savedStore) => (
              <>
                <Text style={storeStyles.largeTitle}>
                  {savedStore?.name ?? string(keys.stores.saveStore)}
                </Text>
                {savedStore ? (
                  <>
                    <OpenTime time={savedStore.openTime} />
                    <StoreLink
                      text={string(keys.stores.storeDetails)}
                      dtActionName={string(keys.dtCustomActions.storeDetails)}
                      onPress={() => navigator.open(...toStoreDetails(savedStore.id))}
                      style={styles.link}
                    />
                  </>
                ) : (
                  <BalancedText style={[storeStyles.text, styles.description]}>
                    {string(keys.stores.saveDescription)}
                  </BalancedText>
                )}
              </>
            )}
          </ReadState>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 20, marginBottom: 40 },
  link: { alignSelf: 'flex-start', marginTop: 16 },
  description: { marginTop: 6 },
});
