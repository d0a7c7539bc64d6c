/*
 * Shows one store's page, from the id in the route's query to the title card, sections, map and
 * directions. The outer component reads the store and handles loading and failure; the inner one
 * mounts once there is a store, adds the distance and passes that enriched record to everything
 * below. The brand decides the tint and whether appointments can be offered at all.
 */
import { StyleSheet, Text, View } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedStore } from '@/commerce/records/store';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { ReadState } from '@/components/ReadState/ReadState';
import { useAppointment } from '@/features/appointment/useAppointment';
import { ResultStoreItem } from '@/features/stores/card/ResultStoreItem';
import { handleStoreGetDirections } from '@/features/stores/directions';
import { MapComponent } from '@/features/stores/MapComponent';
import { storeStyles } from '@/features/stores/storeStyles';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { useRouteQuery } from '@/framework/navigator/routeHooks';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { StoreSections } from './StoreSections';
import { useStoreDetails, useStoreWithDistance } from './useStoreDetails';

/**
 * Chosen once when the module loads, so these values hold for the whole run and need no hook.
 */
const { tint, offersAppointments } = getBrandObject({
  vevozadurodu: { tint: palette.lightBlue, offersAppointments: true },
  tamsel: { tint: palette.lightOrange, offersAppointments: false },
});

export function FindStoreDetailedComponent() {
  const read = useStoreDetails(commerceDataSource, String(useRouteQuery().StoreID));
  // The margin sits on the page outside ReadState, so the loading and failure states clear the top
  // bar as well as the store itself.
  const marginTop = useTopBarHeight() + DEFAULT_CUSTOM_TOP_BAR_HEIGHT;

  return (
    <View style={[styles.page, { marginTop }]}>
      <ReadState read={read}>{(store) => <StoreDetails store={store} />}</ReadState>
    </View>
  );
}

/**
 * A component of its own because its hooks need a loaded store, and hooks may not be called inside
 * the render callback that supplies it.
 */
function StoreDetails({ store: found }: { store: NormalizedStore }) {
  // The prop is renamed so that store means the version with distance from here on; using found
  // below would lose it.
  const store = useStoreWithDistance(found);
  const { onAppointmentPress } = useAppointment(store.id);

  // The gradient starts at a quarter of the block's height and reaches the background colour at
  // 0.25 + 0.6 × 0.75 = 0.7 of it: in a block 200 high, plain tint to 50 and plain background from
  // 140. The appointment button needs both the brand and the store to allow it, and an empty title
  // falls back to the general text. The lower directions button wraps its handler so that it
  // receives the store and not the press event.
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
      <LinearGradient
        colors={[tint, palette.systemBackgroundPrimary]}
        locations={[0, 0.6]}
        start={{ x: 0, y: 0.25 }}
        end={{ x: 0, y: 1 }}
        style={styles.titleBlock}
      >
        <Text role="heading" style={storeStyles.largeTitle}>
          {store.name}
        </Text>
        <ResultStoreItem
          isDetailsScreen
          storeInfo={store}
          handlePressGetDirections={handleStoreGetDirections}
          containerStyle={styles.card}
        />
        {offersAppointments && store.appointmentEnabled && (
          <CTAButton
            type={CTAButtonTypes.secondary}
            text={store.appointmentTitle || string(keys.pdp.moreInfo.appointment)}
            handleOnPress={onAppointmentPress}
          />
        )}
      </LinearGradient>
      <StoreSections store={store} />
      <MapComponent activeStore={store} />
      <View style={styles.directions}>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.stores.directions)}
          handleOnPress={() => handleStoreGetDirections(store)}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The card's own margins, padding and top border are set to zero because the title block already
 * supplies the spacing around it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  titleBlock: { gap: 15, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 50 },
  card: { marginHorizontal: 0, paddingVertical: 0, borderTopWidth: 0 },
  directions: { marginHorizontal: 20, marginTop: 20, marginBottom: 39 },
});
